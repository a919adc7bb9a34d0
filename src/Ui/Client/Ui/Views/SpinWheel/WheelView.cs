/*
 * Carries one wheel: its type, sectors and ticket count, and the numbers that tune its motion,
 * such as top speed, durations of speeding up and slowing down, pointer spring and swipe force.
 */
using Common.DataTypes;

namespace Client.Ui.Views.SpinWheel;

public class WheelView
{
    public WheelType type;
    public SectorView[] rewardViews;
    public int ticketsCount;
    public float maxSpeed;
    public float decelerationDuration;
    public float accelerationDuration;
    public float waitingReward;
    public float waitingJackpotReward;
    public float maxPointerDeviation;
    public float pointerSpringForce;
    public float backwardPointerDeviationOffset;
    public float forwardPointerDeviationOffset;
    public float minSwipeForce;
    public float autoRotationSpeed;
    public float hintShowingDelay;
}
