using System.Collections;
using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Helpers;
using Common.Matchmaking.Protocols.Common;
using Common.Matchmaking.Protocols.CoreInput;
using Common.Matchmaking.Protocols.Math;
using QuarnMobile.Network.Application;
using Quelnum;

namespace LocalServer.Matches;

/// <summary>Hands the calls on a connection to its seat.</summary>
internal static class SeatRequests
{
    public static void Serve(IRpcConnection connection, Seat seat)
    {
        IRpcHandler[] handlers =
            [new Inputs(seat), new Samples(seat), new Reports(seat), new Charges(seat), new Reactions(seat), new Forfeits(seat), new Cheats(seat)];
        foreach (var handler in handlers)
            connection.handlers.Add(handler, forbidden: false);
    }

    private static Pull ToPull(uint cuePull, uint forceNorm) => new(quelnum.FromRaw(cuePull), quelnum.FromRaw(forceNorm));

    /// <summary>What is missing is not a number, and is dropped as such.</summary>
    private static QVector2 ToPoint(Vector2? point) => point?.ToQVector2() ?? new QVector2(quelnum.NaN, quelnum.NaN);

    private static QVector2 ToPlace(int ballId, Vector2? place) => ToPoint(ballId == LiveTable.CueBallId ? place : null);

    private abstract class Handler<TProtocol>(Seat seat) : BaseRpcHandler<TProtocol>(seat.match.server.network.processor)
    {
        protected Seat seat { get; } = seat;
        protected LiveMatch match => seat.match;

        protected static IEnumerator Do(Action action)
        {
            action();
            yield break;
        }
    }

    private sealed class Inputs(Seat seat) : Handler<IReliableServer>(seat), IReliableServer.IReceiver
    {
        public IEnumerator Hit(int stateId) => Do(() => match.Hit(seat, stateId));

        public IEnumerator CallPocket(int stateId, int pocketId) => Do(() => match.CallPocket(seat, stateId, pocketId));

        public IEnumerator BallAimClick(int stateId, int ballId) => Do(() => match.ClickBall(seat, stateId, ballId));

        public IEnumerator StartRotateCue(int stateId, uint angle, InputIndex inputIndex) =>
            Do(() => seat.turn.Start(stateId, quelnum.FromRaw(angle), inputIndex));

        public IEnumerator RotateCue(int stateId, uint angle, TimeSpan elapsedTime, InputIndex inputIndex) =>
            Do(() => seat.turn.End(stateId, quelnum.FromRaw(angle), elapsedTime, inputIndex));

        public IEnumerator StartCuePull(int stateId, uint cuePull, uint forceNorm, InputIndex inputIndex) =>
            Do(() => seat.pull.Start(stateId, ToPull(cuePull, forceNorm), inputIndex));

        public IEnumerator SetCuePullValue(int stateId, uint cuePull, uint forceNorm, TimeSpan elapsedTime, InputIndex inputIndex) =>
            Do(() => seat.pull.End(stateId, ToPull(cuePull, forceNorm), elapsedTime, inputIndex));

        public IEnumerator BallDragStart(int stateId, int ballId, Vector2 startPosition, InputIndex inputIndex) =>
            Do(() => seat.drag.Start(stateId, ToPlace(ballId, startPosition), inputIndex));

        public IEnumerator BallDragEnd(int stateId, int ballIndex, Vector2 newPosition, TimeSpan elapsedTime, InputIndex inputIndex) =>
            Do(() => seat.drag.End(stateId, ToPlace(ballIndex, newPosition), elapsedTime, inputIndex));

        public IEnumerator StartMoveSpinPosition(int stateId, Vector2 spinPosition, InputIndex inputIndex) =>
            Do(() => seat.spin.Start(stateId, ToPoint(spinPosition), inputIndex));

        public IEnumerator EndMoveSpinPosition(int stateId, Vector2 spinPosition, TimeSpan elapsedTime, InputIndex inputIndex) =>
            Do(() => seat.spin.End(stateId, ToPoint(spinPosition), elapsedTime, inputIndex));
    }

    private sealed class Samples(Seat seat) : Handler<IUnreliableServer>(seat), IUnreliableServer.IReceiver
    {
        public void RotateCue(int stateId, uint angle, TimeSpan elapsedTime, InputIndex inputIndex) =>
            seat.turn.Move(stateId, quelnum.FromRaw(angle), elapsedTime, inputIndex);

        public void SetCuePullValue(int stateId, uint cuePull, uint forceNorm, TimeSpan elapsedTime, InputIndex inputIndex) =>
            seat.pull.Move(stateId, ToPull(cuePull, forceNorm), elapsedTime, inputIndex);

        public void DragCueBall(int stateId, int ballIndex, Vector2 newPosition, TimeSpan elapsedTime, InputIndex inputIndex) =>
            seat.drag.Move(stateId, ToPlace(ballIndex, newPosition), elapsedTime, inputIndex);

        public void MoveSpinPosition(int stateId, Vector2 spinPosition, TimeSpan elapsedTime, InputIndex inputIndex) =>
            seat.spin.Move(stateId, ToPoint(spinPosition), elapsedTime, inputIndex);
    }

    private sealed class Reports(Seat seat) : Handler<Live.AttemptEnding.IServer>(seat), Live.AttemptEnding.IServer.IReceiver
    {
        public IEnumerator SetTimeoutReached(int stateId) => Do(() => match.SetTimeoutReached(seat, stateId));

        public IEnumerator SetAttemptWatched(int stateId) => Do(() => match.SetAttemptWatched(seat, stateId));
    }

    private sealed class Charges(Seat seat) : Handler<Live.CueCharge.IServer>(seat), Live.CueCharge.IServer.IReceiver
    {
        public IEnumerator Refill(RpcResult<TransactionId> result) => Do(() => result.Set(match.Refill(seat)));

        public IEnumerator SetAutoChargeEnabled(RpcResult<TransactionId> result, bool value) =>
            Do(() => result.Set(match.SetAutoCharge(seat, value)));
    }

    private sealed class Reactions(Seat seat) : Handler<Live.Reactions.IServer>(seat), Live.Reactions.IServer.IReceiver
    {
        public IEnumerator ShowReaction(int participantIndex, string reactionKey) =>
            Do(() => match.ShowReaction(seat, participantIndex, reactionKey));
    }

    private sealed class Forfeits(Seat seat) : Handler<Live.Forfeit.IReliableServer>(seat), Live.Forfeit.IReliableServer.IReceiver
    {
        public IEnumerator Forfeit(RpcResult<bool> result) => Do(() => result.Set(match.Forfeit(seat)));
    }

    private sealed class Cheats(Seat seat) : Handler<Live.Cheats.IReliableServer>(seat), Live.Cheats.IReliableServer.IReceiver
    {
        public IEnumerator ForcedFinishMatch(Live.Cheats.ForcedFinishMatchContext forcedFinishMatchContext) =>
            Do(() => match.ForceFinish(seat, forcedFinishMatchContext));
    }
}
