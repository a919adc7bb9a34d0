/*
 * Holds which tutorials are to be shown: two flags, one optional hint, and a list of hints for the
 * opponent's turns. The flags and the hint are plain storage behind the controller and raise no
 * event, so readers have to look at them again. The list is chosen once at construction and has no
 * setter.
 */
namespace Common.Core.Components.TutorialsToShow;

public enum TutorialHintType
{
    Timer = 0,
    BallInHand = 1,
    TargetBalls = 2,
    Profile = 3,
    Prize = 4,
    MenuButton = 5,
    HitBall = 6,
}

public interface IModel
{
    bool callingAllBallsTutorialNeedShow { get; }
    bool calling8BallTutorialNeedShow { get; }
    TutorialHintType? tutorialHintTypeToShow { get; }

    /// <summary>What is explained while the opponent plays, one hint a turn.</summary>
    IReadOnlyList<TutorialHintType> hintTypeMap { get; }
}

public interface IController
{
    void SetCallingAllBallsTutorialToShow(bool needShow);
    void SetCalling8BallTutorialToShow(bool needShow);
    void SetTutorialHintToShow(TutorialHintType? hintType);
}

/// <param name="isFirstMatch">Its plates and its menu can't be clicked, so they aren't explained.</param>
public sealed class Component(bool isFirstMatch) : IModel, IController
{
    public bool callingAllBallsTutorialNeedShow { get; private set; }
    public bool calling8BallTutorialNeedShow { get; private set; }
    /// <summary>
    /// Null means no hint. The value isn't checked against hintTypeMap, so BallInHand, which is in
    /// neither list, is accepted.
    /// </summary>
    public TutorialHintType? tutorialHintTypeToShow { get; private set; }

    /// <summary>
    /// A first match gets one entry; later ones get three, with Timer first in both.
    /// </summary>
    public IReadOnlyList<TutorialHintType> hintTypeMap { get; } = isFirstMatch
        ? [TutorialHintType.Timer]
        : [TutorialHintType.Timer, TutorialHintType.Profile, TutorialHintType.MenuButton];

    public void SetCallingAllBallsTutorialToShow(bool needShow) => callingAllBallsTutorialNeedShow = needShow;

    public void SetCalling8BallTutorialToShow(bool needShow) => calling8BallTutorialNeedShow = needShow;

    public void SetTutorialHintToShow(TutorialHintType? hintType) => tutorialHintTypeToShow = hintType;
}
