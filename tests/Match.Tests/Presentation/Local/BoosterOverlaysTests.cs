using System.Numerics;
using Client.Core;
using Client.Core.Boosters;
using Common.Core.Pool8Match;
using Core.Pool8.Ui.Helpers;
using Match.Tests.EightBall;
using Orvex;

namespace Match.Tests.Presentation.Local;

public class BoosterOverlaysTests
{
    [Theory]
    [InlineData(1, 0, 0, 6)]
    [InlineData(0, 1, -6, 0)]
    [InlineData(0, 0, 0, 0)]
    public void TheBadgeOfTheBreakStandsAcrossTheAim(float x, float y, float right, float up) =>
        Assert.Equal(new Vector2(right, up), CoreParametersForceBuffImpactAdapter.GetOffset(new Vector2(x, y), 6));

    [Fact]
    public void EachEffectIsToldWhereItCounts()
    {
        using var texts = new KeysAsTexts();
        using var test = new TestMatch(change: parameters =>
        {
            parameters.context.playerParticipant.coreParametersBooster = new()
            {
                booster = new()
                {
                    buffs = [Buff(new FirstStrikeForceBuffEffect { value = 0.2f }), Buff(new SpinBuffEffect { value = 0.15f })],
                },
            };
            return parameters;
        });
        test.StepUntil(() => test.match.state == Pool8States.Control);

        Assert.True(CoreParticipantContextFactory.IsForceBuffEffectActive(0));
        Assert.False(CoreParticipantContextFactory.IsForceBuffEffectActive(1));
        Assert.Equal("+20%", CoreParticipantContextFactory.GetCoreParametersForceBuffImpactContext(0)!.impactValueText);
        Assert.Null(CoreParticipantContextFactory.GetCoreParametersForceBuffImpactContext(1));
        Assert.Equal("+15%", CoreParticipantContextFactory.GetCurrentCoreParametersBoosterSpinInfoContext()!.buffImpactWidgetContext.impactValueText);

        static Buff Buff(BaseBuffEffect effect) => new() { effects = [effect], backgroundGradient = new Gradient(Color.White, Color.White) };
    }
}
