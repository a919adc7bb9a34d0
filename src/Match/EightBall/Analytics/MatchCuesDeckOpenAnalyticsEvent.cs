/*
 * Reports by its type alone that the cue deck was opened.
 */
namespace Client.Core.Analytics;

public class MatchCuesDeckOpenAnalyticsEvent : IAnalyticEvent;
