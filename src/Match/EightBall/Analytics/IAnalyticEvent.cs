/*
 * Marks a class as an analytics event and asks for no members.
 */
namespace Client.Core.Analytics;

public interface IAnalyticEvent;
