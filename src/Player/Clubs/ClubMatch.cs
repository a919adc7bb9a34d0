/*
 * Starts and finishes club matches through the server, and counts finished ones for analytics.
 * ClubMatch.PlayerComponent passes StartMatch and the replay items straight on, but runs
 * FinishMatch as a process, so that onMatchFinished can fire between the server's answer and the
 * caller's result. ClubMatchCounter.PlayerComponent works apart from it: the server's
 * ReportClubMatchFinished call drives the count, not FinishMatch.
 */
using Attributed = Client.Services.TrackWell.Schema;
using Reported = Client.Services.Pushmetry.Analytics.Schema;

namespace Client.Player.ClubMatch
{
    using System.Collections;
    using global::Common.GameplayProtocols.Player.ClubMatch;
    using QuarnMobile.AsyncOperation;
    using QuarnMobile.AsyncOperation.Extensions;
    using QuarnMobile.Processes;

    public interface IModel
    {
        ClubMatchConfig[] clubMatchConfigs { get; }
        int seasonTokensReward { get; }

        bool EnoughSoft(int clubIndex);
    }

    /// <summary>For a match against a bot, which the client plays by itself.</summary>
    public interface IController
    {
        IAsyncOperation<MatchStartServerContext> StartMatch(int clubIndex);
        void AddBinaryReplayHistoryItems(byte[][] replayHistoryItems);
        IAsyncOperation<MatchResultServerContext> FinishMatch(MatchResultClientContext matchResultClientContext);
    }

    public interface IEvents
    {
        /// <summary>The server has answered the report, even if with a refusal. The caller of FinishMatch doesn't know yet.</summary>
        event Action? onMatchFinished;
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state, IProcessor parallelProcessor, Currency.IModel softCurrencyModel)
        : IModel, IController, IEvents
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public event Action? onMatchFinished;

        public ClubMatchConfig[] clubMatchConfigs => state.clubMatchConfigs;
        public int seasonTokensReward => state.seasonTokensReward;

        /// <summary>
        /// Compares the local balance with the club's price, and an equal amount is enough: a
        /// balance of 100 meets a price of 100. StartMatch doesn't call this check.
        /// </summary>
        public bool EnoughSoft(int clubIndex) => softCurrencyModel.amount >= clubMatchConfigs[clubIndex].softCurrencyPrice.amount;

        public IAsyncOperation<MatchStartServerContext> StartMatch(int clubIndex) => _server.StartMatch(clubIndex);

        public void AddBinaryReplayHistoryItems(byte[][] replayHistoryItems) => _server.AddBinaryReplayHistoryItems(replayHistoryItems);

        public IAsyncOperation<MatchResultServerContext> FinishMatch(MatchResultClientContext matchResultClientContext) =>
            parallelProcessor.StartAsyncOperation<MatchResultServerContext>(result => FinishProcess(matchResultClientContext, result));

        private IEnumerator FinishProcess(MatchResultClientContext report, AsyncResult<MatchResultServerContext> result)
        {
            var finishing = _server.FinishMatch(report);
            // Waits for the end without throwing, so that a refused report still reaches the event
            // below.
            yield return finishing.WaitFinishedProcess();
            onMatchFinished?.Invoke();
            // A refusal is thrown at this point, so result.Set runs only after a success.
            yield return finishing.AwaitWithExceptionRethrow();
            result.Set(finishing.result);
        }
    }
}

namespace Client.Player.ClubMatchCounter
{
    using global::Common.GameplayProtocols.Player.ClubMatchCounter;

    public sealed class PlayerComponent(PlayerContext context, ServerContext state, Milestones milestones)
        : ServerRpcHandler<IClient>(context), IClient.IReceiver
    {
        void IClient.IReceiver.ReportClubMatchFinished()
        {
            // The count goes up before the tests, so they see the number that includes this match.
            // From 1 it becomes 2 and the second-match events are sent; 3 sends nothing, 4 sends
            // the fourth-match events, and later matches send nothing.
            state.matchesFinished++;
            if (state.matchesFinished == 2)
                milestones.Send(Reported.CreateSecondClubMatchFinishedEvent(), Attributed.CreateSecondClubMatchFinishedEvent());
            else if (state.matchesFinished == 4)
                milestones.Send(Reported.CreateFourthClubMatchFinishedEvent(), Attributed.CreateFourthClubMatchFinishedEvent());
        }
    }
}
