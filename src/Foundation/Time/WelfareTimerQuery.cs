/*
 * Timed query that carries lists of integers, keyed by date and time, to whoever collects it.
 */
using System;
using System.Collections.Generic;

namespace ServerShared.Calendar;

public class WelfareTimerQuery(double interval, Dictionary<DateTime, List<int>> taskDic) : TaskTimerQuery(interval)
{
    public Dictionary<DateTime, List<int>> TaskDic { get; set; } = taskDic;
}
