/*
 * Counts tickets on top of Balance, for the boosters of the lobby and for four buffs. PveTickets
 * gives Add and TakeOne, which go through Change, and leaves to its subclasses the exception for
 * an empty count and the receiver that hears of a difference. Each sealed class ties one kind of
 * ticket to its good, so that Describe shows it, Grant adds it and Fill puts the count into the
 * snapshot.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Kinds = Common.GameplayProtocols.Player.Pve.Boosters;

namespace LocalServer.Features;

/// <summary>The uses that are left of a booster, or of a buff that is spent at the table.</summary>
public abstract class PveTickets() : Balance(0)
{
    public int count => (int)amount;

    protected abstract Exception notEnough { get; }

    /// <returns>The new count.</returns>
    public int Add(int tickets)
    {
        // count is read after Change, so callers get the new total and can report it as newAmount.
        Change(tickets);
        return count;
    }

    public void TakeOne()
    {
        // Checked before the change, so the count doesn't go below zero here; each kind throws its
        // own exception type, which tells the client what ran out.
        if (count == 0)
            throw notEnough;
        Change(-1);
    }
}

/// <summary>
/// Unlike a PveBooster, this kind has no unlock level, free period or pack for sale here; its
/// tickets come in through Grant.
/// </summary>
public sealed class BlastHitTickets : PveTickets, IGrants<PveBlastHitTicketsBoosterGoodConfig>
{
    protected override Exception notEnough => new Kinds.BlastHit.Tickets.BoosterConsumeNotEnoughAmountException();

    public override void Fill(Snapshot snapshot) => snapshot.pveBlastHitTicketsBooster = new() { amount = count };

    public IClientGood Describe(PveBlastHitTicketsBoosterGoodConfig good, int clubIndex) => new PveBlastHitTicketsBoosterClientGood { amount = good.amount };

    /// <summary>
    /// previousAmount is assigned before Add runs: a grant of 2 on top of 1 reports 1 and 3.
    /// </summary>
    public IAppliedGood Grant(PveBlastHitTicketsBoosterGoodConfig good, int clubIndex) =>
        new PveBlastHitTicketsBoosterAppliedGood { previousAmount = count, newAmount = Add(good.amount) };

    protected override void PushChange(long delta) => Push<Kinds.BlastHit.Tickets.IClient.IReceiver>().Update((int)delta);
}

/// <summary>
/// Its count is separate from the other buffs, as each class is a balance of its own.
/// </summary>
public sealed class DragCueBallTickets : PveTickets, IGrants<PveDragCueBallTicketsBoosterGoodConfig>
{
    protected override Exception notEnough => new Kinds.DragCueBall.Tickets.BoosterConsumeNotEnoughAmountException();

    public override void Fill(Snapshot snapshot) => snapshot.pveDragCueBallTicketsBooster = new() { amount = count };

    public IClientGood Describe(PveDragCueBallTicketsBoosterGoodConfig good, int clubIndex) => new PveDragCueBallTicketsBoosterClientGood { amount = good.amount };

    /// <summary>
    /// The old count must be read first, because Add changes it within the same initializer.
    /// </summary>
    public IAppliedGood Grant(PveDragCueBallTicketsBoosterGoodConfig good, int clubIndex) =>
        new PveDragCueBallTicketsBoosterAppliedGood { previousAmount = count, newAmount = Add(good.amount) };

    protected override void PushChange(long delta) => Push<Kinds.DragCueBall.Tickets.IClient.IReceiver>().Update((int)delta);
}

/// <summary>
/// Works as the other buffs do; only the good, the snapshot field, the exception and the receiver
/// are its own.
/// </summary>
public sealed class RemoveClosedPocketTickets : PveTickets, IGrants<PveRemoveClosedPocketTicketsBoosterGoodConfig>
{
    protected override Exception notEnough => new Kinds.RemoveClosedPocket.Tickets.BoosterConsumeNotEnoughAmountException();

    public override void Fill(Snapshot snapshot) => snapshot.pveRemoveClosedPocketTicketsBooster = new() { amount = count };

    public IClientGood Describe(PveRemoveClosedPocketTicketsBoosterGoodConfig good, int clubIndex) =>
        new PveRemoveClosedPocketTicketsBoosterClientGood { amount = good.amount };

    /// <summary>
    /// Keep the order of the assignments: after Add, count is already the new amount.
    /// </summary>
    public IAppliedGood Grant(PveRemoveClosedPocketTicketsBoosterGoodConfig good, int clubIndex) =>
        new PveRemoveClosedPocketTicketsBoosterAppliedGood { previousAmount = count, newAmount = Add(good.amount) };

    protected override void PushChange(long delta) => Push<Kinds.RemoveClosedPocket.Tickets.IClient.IReceiver>().Update((int)delta);
}

/// <summary>
/// A new kind of buff needs the same five members as this one, each with the types of its own kind.
/// </summary>
public sealed class ReverseStepTickets : PveTickets, IGrants<PveReverseStepTicketsBoosterGoodConfig>
{
    protected override Exception notEnough => new Kinds.ReverseStep.Tickets.BoosterConsumeNotEnoughAmountException();

    public override void Fill(Snapshot snapshot) => snapshot.pveReverseStepTicketsBooster = new() { amount = count };

    public IClientGood Describe(PveReverseStepTicketsBoosterGoodConfig good, int clubIndex) => new PveReverseStepTicketsBoosterClientGood { amount = good.amount };

    /// <summary>
    /// Reads count before Add, so the client can show the step from the old number to the new one.
    /// </summary>
    public IAppliedGood Grant(PveReverseStepTicketsBoosterGoodConfig good, int clubIndex) =>
        new PveReverseStepTicketsBoosterAppliedGood { previousAmount = count, newAmount = Add(good.amount) };

    protected override void PushChange(long delta) => Push<Kinds.ReverseStep.Tickets.IClient.IReceiver>().Update((int)delta);
}
