using System.Collections;
using System.Numerics;

namespace Client.Core.Modes;

/// <summary>The target on the cloth, one circle for each reward.</summary>
public interface IBullsEyeTarget
{
    bool isAnimationPlaying { get; }

    void Prepare(IReadOnlyList<int> availableRewardIndexes, Vector2 targetPosition, float[] targetAreaRadiuses, string[] soundNames);

    void PlayShowAnimation();

    void PlayHideAnimation();

    IEnumerator PlayWinAnimation(int rewardIndex);

    void Clear();
}
