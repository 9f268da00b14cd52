/*
 * Reads the device facts once after mounting and lists them, showing a loading view until they
 * arrive.
 */
import { useEffect, useState } from 'react';
import { ListItem } from '@/ui/list/ListItem';
import { ListView } from '@/ui/list/ListView';
import { FSLoading } from '@/ui/loading/FSLoading';
import { readDeviceFacts } from './deviceFacts';

export function DeviceInfoList() {
  const [facts, setFacts] = useState<Awaited<ReturnType<typeof readDeviceFacts>>>();
  // The void matters: an effect may return only a cleanup function, not a promise.
  useEffect(() => void readDeviceFacts().then(setFacts), []);
  if (!facts) return <FSLoading />;
  return (
    <ListView>
      {facts.map(({ key, value }) => (
        <ListItem key={key} translated title={key} subtitle={value} />
      ))}
    </ListView>
  );
}
