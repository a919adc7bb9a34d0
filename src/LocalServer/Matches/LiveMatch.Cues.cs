/*
 * Works out what the shooter's cue can do and keeps the charges of cues that run out. Charges and
 * balances are read and changed in the seat's account through server.Transact, and commands then
 * tell the seat. Refill and SetAutoCharge serve a seat's request and return the transaction that
 * completes it. They pay through PayRefill before Recharge announces the new charge and, for the
 * seat that is aiming, describes _cue anew to the seats. Hit takes its force and spin from _cue,
 * which ResetTurn sets for each turn.
 */
using Common.GameplayConfigs.Player.Prices;
using Common.Matchmaking.Protocols.CommandsStream;
using Common.Matchmaking.Protocols.Common;
using Common.Matchmaking.Protocols.CueCharge;
using Core.Configs.Cues;
using LocalServer.Features;
using Quelnum;
using Buff = Common.Matchmaking.Protocols.OpponentProfile.ServerContext.CoreParametersBoosterInfo.Buff;
using CueParameters = Common.Matchmaking.Protocols.GameState.NewMatchState.CueParameters;

namespace LocalServer.Matches;

// What the cues can do, and their charges. Those are booked in the account at once; only their owner hears of them.
partial class LiveMatch
{
    private static readonly CueFormulas _formulas = new();

    /// <summary>The shooter's, as both clients know it.</summary>
    private CueParameters _cue = null!;

    /// <summary>It has charged itself for this turn.</summary>
    private bool _isRefilled;

    /// <summary>
    /// _cue holds raw bits, which FromRaw turns back into a number. ResetTurn must have run before,
    /// as _cue is null until then.
    /// </summary>
    internal float cueMaxForce => (float)quelnum.FromRaw(_cue.physics.force);

    internal TransactionId Refill(Seat seat)
    {
        // The pattern fails on null too, so a cue that never runs out is refused just like a full
        // one.
        if (ReadCharge(seat) is not { } charge || charge.currentValue == charge.maxValue)
            throw new CueChargeAlreadyFullSoftProtocolException();
        // The seat has asked for this refill, so gems may be exchanged for it.
        PayRefill(seat, exchangeForbidden: false);
        return Recharge(seat);
    }

    internal TransactionId SetAutoCharge(Seat seat, bool isEnabled)
    {
        if (ReadCharge(seat) is not { } charge || charge.autoChargeEnabled == isEnabled)
            throw new AutoRechargeAlreadyInTargetStateSoftProtocolException();
        server.Transact(() => seat.account!.Get<CueCharges>().ChangeAutoChargeUp(seat.cueKey, isEnabled));
        var transaction = NextTransaction();
        Send(seat, new SetAutoChargeEnabledCommand { value = isEnabled, transactionId = transaction });
        // Switching it on with an empty cue refills at once if the chips suffice. The caller then
        // gets the transaction of the recharge and not that of the switch.
        return TryAutoRefill(seat) ? Recharge(seat) : transaction;
    }

    /// <summary>None for a cue that never runs out.</summary>
    private ChargeInfo? ReadCharge(Seat seat) => seat.account?.Get<CueCharges>() is { } charges && charges.IsConsumable(seat.cueKey)
        ? server.Transact(() => new ChargeInfo
        {
            currentValue = charges.state[seat.cueKey].value,
            maxValue = charges.GetMaxCharge(seat.cueKey),
            softCurrencyPriceAmount = charges.GetPrice(seat.cueKey),
            autoChargeEnabled = charges.state[seat.cueKey].isAutoChargeUp,
        })
        : null;

    private void UseCharge(Seat seat)
    {
        // Hit calls this after it has played the shot, so using the last charge doesn't weaken
        // that shot. Nothing is sent if no charge was taken.
        if (ReadCharge(seat) != null && server.Transact(() => seat.account!.Get<CueCharges>().TryUse(seat.cueKey)))
            Send(seat, new ConsumeCueChargeCommand { transactionId = NextTransaction() });
    }

    /// <summary>Gems are never spent unasked.</summary>
    private bool TryAutoRefill(Seat seat)
    {
        // Only an empty cue is refilled: one with a single charge left is not. CanPay is asked
        // first, as the refill below may not turn to gems when chips are short.
        if (ReadCharge(seat) is not { currentValue: 0, autoChargeEnabled: true } charge
            || !server.Transact(() => seat.account!.Get<Economy>().CanPay(new SoftCurrencyPriceConfig(charge.softCurrencyPriceAmount, true))))
            return false;
        PayRefill(seat, exchangeForbidden: true);
        return true;
    }

    /// <summary>
    /// Call it only after ReadCharge has returned a charge for the seat, which implies the account
    /// that is taken for granted here.
    /// </summary>
    private void PayRefill(Seat seat, bool exchangeForbidden)
    {
        // The changes are taken from the balances and not from the price, so an exchange of gems
        // shows as well. With 500 chips before and 380 after, the seat is sent -120.
        var before = ReadBalances(seat);
        server.Transact(() => seat.account!.Get<CueCharges>().Refill(seat.cueKey, exchangeForbidden));
        var after = ReadBalances(seat);
        if (after.gems != before.gems)
            Send(seat, new ApplyHardDeltaCommand { delta = after.gems - before.gems, transactionId = NextTransaction() });
        Send(seat, new ApplySoftDeltaCommand { delta = after.chips - before.chips, transactionId = NextTransaction() });
    }

    private (long chips, long gems) ReadBalances(Seat seat) =>
        server.Transact(() => (seat.account!.Get<Chips>().amount, seat.account.Get<Gems>().amount));

    private TransactionId Recharge(Seat seat)
    {
        // The recharge and the new parameters for the seats share this one transaction, which the
        // caller gets back.
        var transaction = NextTransaction();
        Send(seat, new RechargeCueCommand { transactionId = transaction });
        // _cue belongs to the shooter, so another seat's recharge must not replace it. That seat's
        // cue is described by ResetTurn when its turn comes.
        if (!IsAiming(seat, stateId))
            return transaction;

        // An empty cue was described by its empty values, so the charged one needs new ones in the
        // middle of the turn.
        _cue = DescribeCue(seat);
        foreach (var each in seats)
        {
            Relay(each, new SetCueParameters
            {
                rawForce = _cue.physics.rawForce,
                force = _cue.physics.force,
                spin = _cue.physics.spin,
                bounce = _cue.predict.bounce,
                accuracy = _cue.predict.accuracy,
                accuracyPredictCoefficient = _cue.predict.accuracyPredictCoefficient,
                bouncePredictCoefficient = _cue.predict.bouncePredictCoefficient,
                transactionId = transaction,
            });
        }
        return transaction;
    }

    private void EndFirstStrikeEffects()
    {
        foreach (var owner in seats)
        {
            // Only active effects are taken and each is switched off here, so a further call sends
            // nothing. The seats are all told of it, with the index of the effect's owner.
            foreach (var effect in owner.effects.OfType<Buff.FirstStrikeForceEffect>().Where(effect => effect.isActive))
            {
                effect.isActive = false;
                foreach (var seat in seats)
                {
                    Send(seat, new SetCoreParametersBoosterEffectActiveCommand
                    {
                        effectKey = effect.key,
                        participantIndex = owner.index,
                        transactionId = NextTransaction(),
                    });
                }
            }
        }
    }

    /// <summary>Finished values for this table; the aiming lines are in ball radii.</summary>
    private CueParameters DescribeCue(Seat seat)
    {
        // Only a player's cue with a charge of exactly 0 is replaced by the empty one. ReadCharge
        // gives null for a cue that never runs out, which keeps its own values.
        var cue = seat.entrant is PlayerEntrant player && ReadCharge(seat) is { currentValue: 0 } ? player.emptyCue : seat.entrant.cue;
        // Boosts are applied before the formulas, so these work on the raised values. rawForce is
        // the boosted force as it enters the formula, and force is what the formula makes of it
        // for this table.
        var (force, table) = (seat.Boost<Buff.FirstStrikeForceEffect>(cue.force), rules.difficulty);
        var accuracy = _formulas.GetAccuracyPredictLength(seat.Boost<Buff.AccuracyEffect>(cue.accuracy), table.targetCueAccuracyValue);
        var bounce = _formulas.GetBouncePredictLength(seat.Boost<Buff.BounceEffect>(cue.bounce), table.targetCueBounceValue);
        return new()
        {
            physics = new()
            {
                force = Bits(_formulas.GetCueMaxForce(force, table.targetCueForceValue)),
                spin = Bits(_formulas.GetCueMaxSpin(seat.Boost<Buff.SpinEffect>(cue.spin), table.targetCueSpinValue)),
                rawForce = Bits(force),
            },
            predict = new()
            {
                accuracy = Bits(accuracy),
                bounce = Bits(bounce),
                accuracyPredictCoefficient = Bits(seat.Boost<Buff.AccuracyPredictEffect>(_formulas.accuracyPredictCoef)),
                bouncePredictCoefficient = Bits(seat.Boost<Buff.BouncePredictEffect>(_formulas.bouncePredictCoef)),
            },
        };

        // These are the bits of a quelnum and not of the float, so they have to be read with
        // FromRaw.
        static uint Bits(float value) => ((quelnum)value).rawValue;
    }
}
