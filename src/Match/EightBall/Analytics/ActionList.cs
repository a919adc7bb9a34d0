/*
 * Gathers what a participant does on the way to a shot as a list of small action objects. Code
 * that handles input calls Add as things happen, and Consume hands over the list and empties it,
 * so an action is delivered once. The type of an action tells what happened, and a few types carry
 * a cue key or a pocket id as well.
 */
namespace Client.Core.Analytics;

public interface IActionList
{
    void Add(BaseMatchAction action);

    /// <summary>Takes out all actions, oldest first.</summary>
    BaseMatchAction[] Consume();
}

public sealed class ActionList : IActionList
{
    private readonly List<BaseMatchAction> _actions = [];

    public void Add(BaseMatchAction action) => _actions.Add(action);

    public BaseMatchAction[] Consume()
    {
        // Copied before the list is cleared, so later calls of Add don't change the array handed
        // out. Without actions it is an empty array, not null.
        var actions = _actions.ToArray();
        _actions.Clear();
        return actions;
    }
}

/// <summary>Something a participant did on the way to a shot.</summary>
public abstract class BaseMatchAction;

public sealed class StartAttemptMatchAction : BaseMatchAction;

public sealed class OpenEquipmentMatchAction : BaseMatchAction;

/// <summary>
/// The bots add one for a whole turn of the cue, however many frames it takes.
/// </summary>
public sealed class FieldAimingMatchAction : BaseMatchAction;

public sealed class SetPositionMatchAction : BaseMatchAction;

public sealed class TapAimingMatchAction : BaseMatchAction;

public sealed class WheelAimingMatchAction : BaseMatchAction;

public sealed class ShotMatchAction : BaseMatchAction;

public sealed class RechargeCueMatchAction : BaseMatchAction
{
    /// <summary>
    /// Has no usable default, so whoever creates the action must set it.
    /// </summary>
    public string cueKey = null!;
}

public sealed class SelectCueMatchAction : BaseMatchAction
{
    public string cueKey = null!;
}

public sealed class ChoosePocketMatchAction : BaseMatchAction
{
    /// <summary>
    /// Stays 0 if it isn't set, which can't be told from a pocket with the id 0.
    /// </summary>
    public int pocketId;
}
