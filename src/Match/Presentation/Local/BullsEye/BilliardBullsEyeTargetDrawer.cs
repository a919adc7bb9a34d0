using System.Collections;
using System.Numerics;
using Art.Table;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Core.BullsEye;

/// <summary>The target on the cloth, one circle for each reward.</summary>
public sealed class BilliardBullsEyeTargetDrawer : KelvoBehavior
{
    public const int CirclesCount = 5;

    private const float CircleSeconds = 0.3f;
    private const float CircleDelay = 0.07f;

    private static readonly float[] _fillAlphas = [0.1f, 0.16f, 0.3f, 0.45f, 0.75f];

    private BilliardBullsEyeCircleDrawer[] _circleDrawers;
    private PingPongAnimationController _showHideAnimation;

    public bool isAnimationPlaying => _showHideAnimation.isPlaying;

    /// <summary>The warmer, the nearer to the middle.</summary>
    public static Color GetColor(int rewardIndex) => ForceColor.At((float)rewardIndex / (CirclesCount - 1)).ToColor();

    public void Prepare(IReadOnlyList<int> availableRewardIndexes, Vector2 targetPosition, float[] targetAreaRadiuses, string[] soundNames)
    {
        transform.position = new Vector3(targetPosition.X, 0, targetPosition.Y);
        foreach (var index in availableRewardIndexes)
        {
            var (circle, radius) = (_circleDrawers[index], targetAreaRadiuses[index]);
            circle.sceneObject.SetActive(true);
            circle.Prepare(radius, radius - BilliardBullsEyeCircleDrawer.OutlineThickness / 2, soundNames[index]);
        }
    }

    public void PlayShowAnimation() => PlayAnimation(true);

    public void PlayHideAnimation() => PlayAnimation(false);

    public IEnumerator PlayWinAnimation(int rewardIndex)
    {
        var circle = _circleDrawers[rewardIndex];
        if (circle.isAnimationPlaying)
            yield return null;
        yield return circle.PlayWinAnimation();
    }

    public void Clear()
    {
        foreach (var circle in _circleDrawers)
            circle.sceneObject.SetActive(false);
    }

    protected override Node Build()
    {
        var node = Box(Many(CirclesCount, index => new BilliardBullsEyeCircleDrawer(GetColor(index), _fillAlphas[index]), out _circleDrawers))
            .Name("Target").As(out _showHideAnimation);
        var clip = _showHideAnimation.Clip(CircleSeconds + CircleDelay * (CirclesCount - 1));
        for (var i = 0; i < CirclesCount; i++)
        {
            var (circle, begin) = (_circleDrawers[i].transform, CircleDelay * i);
            clip.Track(scale => circle.localScale = new Vector3(scale, 1, scale), 0, 1, begin, begin + CircleSeconds, Ease.Out);
        }
        return node;
    }

    protected override void OnCreated() => Clear();

    private void PlayAnimation(bool forward)
    {
        _showHideAnimation.SetNormalizedTimeWithStop(forward ? 0 : 1);
        _showHideAnimation.Play(forward);
    }
}
