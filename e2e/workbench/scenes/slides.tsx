/*
 * Shows the welcome slides until they report completion, then a line of text.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { Welcome } from '@/ui/slides/Welcome';

export default function SlidesScene() {
  const [isDone, setDone] = useState(false);
  return isDone ? <Text>Welcome in</Text> : <Welcome onComplete={() => setDone(true)} />;
}
