/*
 * Timed query that carries lists of TimingType, keyed by date and time, to whoever collects it.
 */
using System;
using System.Collections.Generic;
using EnumerateUtility.Timing;

namespace ServerShared.Calendar;

public class CounterTimerQuery(double interval, Dictionary<DateTime, List<TimingType>> taskDic) : TaskTimerQuery(interval)
{
    public Dictionary<DateTime, List<TimingType>> TaskDic { get; set; } = taskDic;
}
