using Art.Theme;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Core.BullsEye;

/// <summary>Says what an attempt is worth: free ones have other rewards than those that were paid for.</summary>
public sealed class CoreBullsEyeLogoWidget : KelvoBehavior
{
    private const float Seconds = .5f;
    private const float TargetSize = 84;

    private SimpleAnimationController _animationController;
    private bool _isFreeAttempt = true;

    public void SetLogoType(bool isFreeAttempt)
    {
        _animationController.SetNormalizedTimeWithStop(_isFreeAttempt ? 0 : 1);
        if (isFreeAttempt == _isFreeAttempt)
            return;
        _isFreeAttempt = isFreeAttempt;
        if (isFreeAttempt)
            _animationController.SetNormalizedTimeWithStop(0);
        else
            _animationController.Play(1);
    }

    protected override Node Build()
    {
        var paidTarget = Target("token bullseye paid");
        var target = Box(Target("token bullseye free"), paidTarget).Size(TargetSize, TargetSize);
        var free = Line("BullsEyeFree");
        var paid = Line("BullsEyePaid");
        var root = Row(target, Column(Parts.Text("BullsEye", Parts.Title), Stack(free, paid).Align(Anchor.Left)).Align(Anchor.Left))
            .Spacing(Space.Row).Fit().As(out _animationController);
        _animationController.Clip(Seconds)
            .Track(alpha => paidTarget.alpha = alpha, 0, 1)
            .Track(scale => target.Scale(scale), (0, 1), (Seconds / 2, 1.15f), (Seconds, 1))
            .Track(alpha => free.alpha = alpha, 1, 0, 0, Seconds / 2)
            .Track(alpha => paid.alpha = alpha, 0, 1, Seconds / 2);
        return root;

        static Node Target(string icon) => Parts.Icon(icon, TargetSize).At(Anchor.Center);

        static Node Line(string key) => Parts.Text(key, Parts.Strong);
    }
}
