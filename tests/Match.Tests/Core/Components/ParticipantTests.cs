/*
 * Checks what a player brings into a match: the booster's effects, the cue's charge and the notice
 * that it has run out. Each test builds its component straight from a small context, and several
 * cover what happens when that context is empty or null.
 */
using Common.Core.Components.DataTypes;
using Common.DataTypes;
using Buff = Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster.Buff;

namespace Common.Core.Components;

public class ParticipantTests
{
    [Fact]
    public void FirstEffectWithTheKeyIsSwitched()
    {
        // Both effects carry the key "a", so the test can tell whether a switch stops at the first
        // match or reaches the accuracy effect too.
        var spin = new Buff.SpinBuffEffect { effectKey = "a", effectImpactType = BoosterEffectImpactType.Spin };
        var accuracy = new Buff.AccuracyBuffEffect { effectKey = "a", effectImpactType = BoosterEffectImpactType.Predict, value = 0.15f };
        var (first, second) = (new Buff { effects = [spin] }, new Buff { effects = [accuracy] });
        var booster = new CoreParametersBooster.Component(new CoreParametersBoosterContext
        {
            coreParametersBooster = new() { buffs = [first, second] },
        });
        var raised = new List<(Type, bool)>();
        booster.onEffectActiveChanged += (effect, isActive) => raised.Add((effect, isActive));

        booster.SetEffectActive("a", true);
        // The event is raised again although the effect is already active, so listeners must bear
        // repeats. It names the effect by its type.
        booster.SetEffectActive("a", true);
        Assert.Equal([(typeof(Buff.SpinBuffEffect), true), (typeof(Buff.SpinBuffEffect), true)], raised);
        Assert.False(accuracy.isActive);
        Assert.Equal("Effect changed not found: b",
            Assert.Throws<InvalidOperationException>(() => booster.SetEffectActive("b", true)).Message);

        Assert.True(booster.TryGetEffectView<Buff.AccuracyBuffEffect>(out var view));
        Assert.Equal((0.15f, false), (view.effectValue, view.isActive));
        // The lookup goes by the concrete type: the base type finds nothing even though the
        // booster has effects.
        Assert.False(booster.TryGetEffectView<Buff.BaseEffect>(out _));
        Assert.Equal([second], booster.GetBuffsByType(BoosterEffectImpactType.Predict)!);
    }

    [Fact]
    public void WithoutABoosterThereAreNoBuffs()
    {
        var booster = new CoreParametersBooster.Component(new CoreParametersBoosterContext());
        Assert.False(booster.hasBooster);
        // The missing list is null and not empty, so callers have to check for it.
        Assert.Null(booster.GetBuffsByType(BoosterEffectImpactType.Predict));
    }

    [Fact]
    public void CueWithoutChargesNeverRunsEmpty()
    {
        // A null context means a cue that doesn't use charges. It counts as charged and full, so
        // callers needn't treat it apart.
        var unlimited = new CueCharge.Component(null);
        Assert.Equal((false, true, true), (unlimited.isChargeable, unlimited.hasCharge, unlimited.fullCharge));

        var cue = new CueCharge.Component(new CueChargeContext { currentValue = 1, maxValue = 3 });
        cue.ConsumeCharge();
        Assert.False(cue.hasCharge);
        // Charging fills the cue to its maximum, from 0 to 3, and doesn't add a single charge.
        cue.ChargeUp();
        Assert.Equal((3, true), (cue.currentChargeValue, cue.fullCharge));
    }

    [Fact]
    public void OutOfChargeIsSaidOnceAMatch()
    {
        var request = new CueOutOfChargeToShow.Component(false);
        request.SetOutOfCharge(true);
        Assert.True(request.needShow);
        // Once shown, the notice stays silent, even when the cue is charged and runs out again.
        request.SetShown();
        request.SetOutOfCharge(false);
        request.SetOutOfCharge(true);
        Assert.False(request.needShow);
    }
}
