using System.Collections;
using Client.PlayerEventActions;
using Client.PlayerEventActions.LobbyActionsMode;
using Client.ViewConfigs.ActionsPriority;
using QuarnMobile.MathHelpers;

namespace Client.Scenarios.LobbyScenario.Actions;

using Queue = Client.PlayerEventActions.Repository;

/// <summary>How one kind of action is shown.</summary>
public abstract class ActionRoute
{
    public static ActionRoute On<T>(Func<T, IEnumerator> show) where T : IAction => new Route<T>(show);

    internal abstract bool IsQueued(Queue.IModel queue);

    /// <summary>Takes the action out of the queue at once; its flow starts only when the answer is run.</summary>
    internal abstract IEnumerator Consume(Queue.IController queue);

    private sealed class Route<T>(Func<T, IEnumerator> show) : ActionRoute where T : IAction
    {
        internal override bool IsQueued(Queue.IModel queue) => queue.HasAction<T>();

        internal override IEnumerator Consume(Queue.IController queue) => Show(queue.ConsumeAction<T>());

        private IEnumerator Show(T action)
        {
            yield return show(action);
        }
    }
}

public interface IActionRoutes
{
    /// <summary>Shown whenever they wait, the first row first.</summary>
    ActionRoute[] reactive { get; }

    /// <summary>Of these one is shown after the login, by chance.</summary>
    ActionRoute[] competing { get; }

    Dictionary<AfterClubMatchActionType, ActionRoute> afterClubMatch { get; }
}

/// <summary>Decides which of the queued actions the lobby shows next.</summary>
public sealed class Consumer(
    Queue.IModel queueModel, Queue.IController queueController, IModel modeModel, IController modeController,
    IActionRoutes routes, SkipableActionsPriorityConfig config, Random random)
{
    private bool _competingActionConsumed;

    public Consumer(ScenariosContext context, IActionRoutes routes) : this(
        context.playerEventActionsModel, context.playerEventActionsController, context.lobbyActionsModeModel, context.lobbyActionsModeController,
        routes, context.configuration.skipableActionsPriorityConfig, context.globalContext.random)
    {
    }

    /// <summary>The flow of the next action, which is to be run to its end; none when nothing is due.</summary>
    public IEnumerator? TakeNext() => modeModel.mode switch
    {
        ActionsMode.Reactive => TakeFirst(routes.reactive),
        ActionsMode.Login => TakeFirst(routes.reactive) ?? TakeCompeting() ?? LeaveMode(),
        ActionsMode.AfterClubMatch => HasActionToConsume() ? TakeAfterClubMatch() : LeaveMode(),
        _ => throw new ArgumentOutOfRangeException(nameof(modeModel)),
    };

    private IEnumerator? TakeFirst(ActionRoute[] rows)
    {
        foreach (var row in rows)
            if (row.IsQueued(queueModel))
                return row.Consume(queueController);
        return null;
    }

    /// <summary>Those that lose the draw are consumed as well.</summary>
    private IEnumerator? TakeCompeting()
    {
        if (_competingActionConsumed)
            return null;
        var flows = routes.competing.Where(row => row.IsQueued(queueModel)).Select(row => row.Consume(queueController)).ToArray();
        _competingActionConsumed = flows.Length > 0;
        return _competingActionConsumed ? random.Pick(flows) : null;
    }

    /// <summary>The offer of gems comes only in the company of another.</summary>
    private bool HasActionToConsume()
        => routes.afterClubMatch.Any(row => row.Key != AfterClubMatchActionType.HardOffer && row.Value.IsQueued(queueModel));

    private IEnumerator? TakeAfterClubMatch()
    {
        if (TakeFirst(routes.reactive) is { } reactive)
            return Then(reactive, modeController.ForceDefaultMode);
        var rows = config.afterClubMatchActions.Where(routes.afterClubMatch.ContainsKey).Select(kind => routes.afterClubMatch[kind]);
        return TakeFirst([.. rows]) is { } offer ? Then(offer, modeController.AddAfterClubMatchUsage) : null;
    }

    private IEnumerator? LeaveMode()
    {
        modeController.ForceDefaultMode();
        return TakeFirst(routes.reactive);
    }

    private static IEnumerator Then(IEnumerator flow, Action afterwards)
    {
        yield return flow;
        afterwards();
    }
}
