/*
 * Timed query without data of its own, told apart by its type.
 */
namespace ServerShared.Calendar;

public class CrossBattleTimerQuery(double interval) : TaskTimerQuery(interval);
