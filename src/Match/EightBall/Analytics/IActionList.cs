namespace Client.Core.Analytics;

public interface IActionList
{
    void Add(BaseMatchAction action);

    /// <summary>Takes out all actions, oldest first.</summary>
    BaseMatchAction[] Consume();
}
