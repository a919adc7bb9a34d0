using Art.Theme;
using Client.Ui.Views.Equipment;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment;

/// <summary>A small mark for a cue that is charged, needs no charge, or has none left.</summary>
public sealed class CueChargeIconWidget : KelvoBehavior
{
    private const float Size = 48;

    private SceneObject _cueChargeFullGo;
    private SceneObject _cueChargeInfiniteGo;
    private SceneObject _cueChargeExhaustedGo;

    public interface IState;

    public void Fill(IState? state)
    {
        _cueChargeFullGo.SetActive(state is FullyState);
        _cueChargeInfiniteGo.SetActive(state is InfiniteState);
        _cueChargeExhaustedGo.SetActive(state is ExhaustedState);
    }

    /// <summary>On a card only an empty cue has a mark.</summary>
    public void WarnOf(Cue.BaseCharge charge) => Fill(charge switch
    {
        Cue.ConsumableCharge { chargeState: Cue.ConsumableCharge.ChargeState.Exhausted } => new ExhaustedState(),
        Cue.ConsumableCharge consumable when !Enum.IsDefined(consumable.chargeState) => throw new Exception("Unhandled Cue ConsumableCharge State"),
        Cue.ConsumableCharge or Cue.UnlimitedCharge => new HideAllState(),
        _ => throw new Exception("Unhandled cue Charge Type"),
    });

    protected override Node Build() => Box(
        Mark(Palette.fern, Icon("energy", Size * .7f)).As(out _cueChargeFullGo),
        Mark(Palette.violet, Parts.Sign("endless", Size * .75f)).As(out _cueChargeInfiniteGo),
        Mark(Palette.cherry, Icon("energy", Size * .7f).With<Image>(bolt => bolt.color = Palette.night.ToColor())).As(out _cueChargeExhaustedGo)).Size(Size, Size);

    private static Node Mark(SKColor color, Node sign) => Row(sign).On(new Art.Theme.Ribbon(color, Size / 2)).Fill().Active(false);

    public sealed class HideAllState : IState;

    public sealed class FullyState : IState;

    public sealed class InfiniteState : IState;

    public sealed class ExhaustedState : IState;
}
