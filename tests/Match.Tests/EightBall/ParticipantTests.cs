/*
 * Tests a participant without table or engine: what charging the cue costs, what a hit uses up,
 * how reactions take turns and how boosters change the force. The participant works on the context
 * it is given, so tests set charges and money there beforehand and read them back afterwards.
 * Actions are also recorded in the history model, even when they fail. xUnit creates the class
 * anew for each case, so changes to the context don't carry over.
 */
using Common.Core.Pool8Match;
using Common.Core.Pool8Match.Boosters;
using Common.Core.Pool8Match.Participant;
using Common.Core.Pool8Match.Participant.CueChargesDecorators.ChargeUp;
using Common.Core.Pool8Match.Participant.CueChargesDecorators.SetAutoChargeUp;
using Common.Core.Pool8Match.Participant.HitApplierDecorators.Hit;
using Context = Common.Core.Pool8Match.Context;
using Charge = Common.Core.Pool8Match.Participant.CueCharges.Context;

namespace Match.Tests.EightBall;

public class ParticipantTests
{
    /// <summary>
    /// The price is for filling the cue, however many charges that takes, not for one charge.
    /// </summary>
    private readonly Charge.ConsumableCharge _charge = new() { maxChargesCount = 5, chargeUpSoftCurrencyPrice = 100 };
    private readonly Context.Participant _context;

    public ParticipantTests() => _context = new Context.Participant
    {
        softCurrency = new() { amount = 30 },
        hardCurrency = new() { amount = 20 },
        softCurrencyBuyer = new()
        {
            softSales = [new() { hardCurrencyPrice = 50, rewardAmount = 600 }, new() { hardCurrencyPrice = 10, rewardAmount = 100 }],
        },
        cueCharges = new() { charge = _charge },
    };

    [Fact]
    public void ChargeUpExchangesWhatIsMissing()
    {
        var participant = new Participant(_context);
        participant.ChargeUp(true);

        // Filling costs 100 and 30 are there, so 70 are missing. At the rate of the sale of 100
        // for 10 they cost 7 of the 20 hard currency, leaving 13; the sale of 600 for 50 would
        // come to less than 6.
        Assert.Equal((5, 0, 13), (_charge.currentChargesCount, _context.softCurrency.amount, _context.hardCurrency.amount));
        Assert.True(Assert.IsType<ChargeUpHistoryTriggerAction>(Assert.Single(participant.historyActionsRepositoryModel.actions)).exchangeEnabled);
    }

    /// <summary>
    /// In turn: 30 don't pay the price of 100 and exchange is off; 6 hard currency is one short of
    /// the 7 needed; the cue is exactly full; it is over its maximum.
    /// </summary>
    [Theory]
    [InlineData(0, 20, false, "SoftCurrency: invalid change value")]
    [InlineData(0, 6, true, "HardCurrency: invalid change value")]
    [InlineData(5, 20, true, "CueCharges is max")]
    [InlineData(7, 20, true, "CueCharges is max")]
    public void ChargeUpThatFailsChangesNothingButIsRecorded(int charges, int hardCurrency, bool exchangeEnabled, string expected)
    {
        _charge.currentChargesCount = charges;
        _context.hardCurrency.amount = hardCurrency;
        var participant = new Participant(_context);

        Assert.Equal(expected, Assert.Throws<InvalidOperationException>(() => participant.ChargeUp(exchangeEnabled)).Message);
        // Nothing may be taken before the whole purchase is known to succeed, or a failure would
        // leave half of it behind.
        Assert.Equal((charges, 30, hardCurrency), (_charge.currentChargesCount, _context.softCurrency.amount, _context.hardCurrency.amount));
        Assert.Single(participant.historyActionsRepositoryModel.actions);
    }

    /// <summary>
    /// 99 is one short, and although hard currency could make up for it, automatic charging doesn't
    /// exchange and raises no error. A cue with one charge left isn't empty and stays as it is.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 5)]
    [InlineData(0, 99, 0)]
    [InlineData(1, 100, 1)]
    public void AutoChargeUpFillsAnEmptyCueThatCanBePaid(int charges, int softCurrency, int expected)
    {
        _charge.currentChargesCount = charges;
        _context.softCurrency.amount = softCurrency;
        var participant = new Participant(_context);
        participant.SetAutoChargeUp(true);

        Assert.Equal(expected, _charge.currentChargesCount);
        // Single also shows that the filling it sets off adds no action of its own.
        Assert.IsType<SetAutoChargeUpHistoryTriggerAction>(Assert.Single(participant.historyActionsRepositoryModel.actions));
    }

    [Fact]
    public void EmptyCueStillStrikes()
    {
        // Two charges for three hits: the count goes 1, 0 and stays at 0 without becoming
        // negative, while the third hit is recorded like the others.
        _charge.currentChargesCount = 2;
        var participant = new Participant(_context);
        for (var i = 0; i < 3; i++)
            participant.hitApplierHitController.Hit();

        Assert.Equal(0, _charge.currentChargesCount);
        Assert.Equal(3, participant.historyActionsRepositoryModel.actions.OfType<HitHistoryTriggerAction>().Count());
    }

    [Fact]
    public void SecondReactionWaitsForNobody()
    {
        var participant = new Participant(_context);
        var reactions = participant.reactionToShowController;
        reactions.TrySetReaction("first");
        // Refused, as the first one is still set. It isn't queued either, which shows below when
        // nothing is left after the first.
        reactions.TrySetReaction("second");
        reactions.SetShowingStarted();
        // Skipping has no effect once the reaction is being shown; it stays until its showing
        // finishes.
        reactions.SkipReaction();
        Assert.Equal("first", participant.reactionToShowModel.reactionId);

        reactions.SetShowingFinished();
        Assert.False(participant.reactionToShowModel.hasReaction);
        Assert.Throws<InvalidOperationException>(reactions.SkipReaction);
    }

    [Fact]
    public void BoosterEffectsCompoundAndForceEndsWithTheBreak()
    {
        _context.coreParametersBooster = new()
        {
            booster = new()
            {
                buffs =
                [
                    new() { effects = [new FirstStrikeForceBuffEffect { value = 0.1f }, new SpinBuffEffect { value = 1 }] },
                    new() { effects = [new FirstStrikeForceBuffEffect { value = 0.2f }] },
                ],
            },
        };
        var isBroken = false;
        // The booster asks this function when it is applied and not when it is built, so changing
        // the variable later reaches it.
        var booster = new BoosterFactory(() => isBroken)
            .CreateMatchCoreParametersBooster(new Participant(_context).coreParametersBooster)!;

        var force = 10f;
        Assert.True(booster.TryApplyForceBoost(ref force));
        // The effects multiply: 10 * 1.1 * 1.2 = 13.2, where adding them would give 13.
        Assert.Equal(13.2f, force, 1e-5f);
        isBroken = true;
        Assert.False(booster.TryApplyForceBoost(ref force));
        // No buff has an effect on the bounce, so this refuses and must leave the value alone.
        Assert.False(booster.TryApplyBounceBoost(ref force));
        Assert.Equal(13.2f, force, 1e-5f);
    }
}
