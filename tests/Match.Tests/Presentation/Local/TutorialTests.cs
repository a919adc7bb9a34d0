/*
 * Goes through the tutorial lesson, from the welcome button over aiming and pulling to the
 * congratulations. One test does it all with the mouse; the other sets the angle directly, to try
 * the edges of the allowed range and a shot that is too soft. WaitForText keeps the test in step
 * with the lesson, since input belongs to the step whose text is on the screen.
 */
using System.Numerics;
using Client.Core.Analytics;
using Client.Core.Examples;
using Client.Core.IntroTutorial;
using Client.Core.Menus;
using Client.Core.Modes;
using Match.Tests.EightBall;
using Orvex;
using Quelnum;

namespace Match.Tests.Presentation.Local;

public class TutorialTests
{
    private static readonly Vector2 _belowCueBall = new(1289, 803);

    [Fact]
    public void LessonIsFollowedWithTheMouse()
    {
        using var test = new TestTable(_ => ExampleTables.CreateTutorial());
        var (lesson, mouse) = (BilliardTutorial.instance!, new Mouse(test));
        mouse.TapButton("TutorialWelcomeButton");
        WaitForText(test, "TutorialTurnCue");
        mouse.Rest();

        // around the cue ball until the cue points into the corner
        var place = _belowCueBall;
        mouse.Press(place);
        // Moves one unit per frame: left while the angle is below the range, right when it is
        // above. The limit of 2000 moves ends the test if the range is never met.
        for (var way = 0; !IsAimed(test, lesson); way++)
        {
            Assert.True(way < 2000);
            mouse.Move(place += new Vector2(GetAngle(test) < lesson.practiceHitTapAimAngleRange.min ? -1 : 1, 0));
        }
        mouse.Release(place);

        WaitForText(test, "TutorialPullCue");
        mouse.Rest();
        mouse.Shoot(300);
        mouse.TapButton("TutorialCongratsButton");
        test.StepUntil(() => lesson.isFinished);
    }

    [Theory]
    [InlineData(0.01f)]
    [InlineData(0.5f)]
    [InlineData(0.99f)]
    public void LessonGoesOnUntilTheBallIsPotted(float aim)
    {
        using var test = new TestTable(_ => ExampleTables.CreateTutorial());
        var (lesson, mouse) = (BilliardTutorial.instance!, new Mouse(test));
        mouse.TapButton("TutorialWelcomeButton");
        WaitForText(test, "TutorialTurnCue");
        mouse.Rest();
        mouse.Tap(_belowCueBall);

        // first too softly, then well
        var range = lesson.practiceHitTapAimAngleRange;
        // The pull of 30 pots nothing, so the lesson returns to TutorialAim and the loop can aim
        // again; the pull of 300 succeeds. This gives the two practice_hit events below, first
        // false, then true.
        foreach (var pull in (float[])[30, 300])
        {
            WaitForText(test, "TutorialAim");
            mouse.Rest();
            // Places the aim by its share of the range: 0.01 and 0.99 lie just inside the two
            // ends, 0.5 in the middle.
            test.table.inputCueAngleController.SetCueAngle((quelnum)float.Lerp(range.min, range.max, aim), true);
            WaitForText(test, "TutorialPullCue");
            mouse.Rest();
            mouse.Shoot(pull);
        }
        mouse.TapButton("TutorialCongratsButton");
        test.StepUntil(() => lesson.isFinished);

        var events = new List<IAnalyticEvent>();
        // Each call to ConsumeStepAnalytics takes events off the lesson until none is left, so the
        // list keeps their order.
        while (lesson.hasAnalyticEvents)
            events.Add(lesson.ConsumeStepAnalytics());
        Assert.Equal([("welcome_window", true), ("practice_hit", false), ("practice_hit", true), ("congratulations_window", true)],
            events.OfType<TutorialStepAnalytics>().Select(step => (step.name, step.succeed)));
    }

    /// <summary>
    /// Looks the screen up anew at each check and compares whole texts, so the key must match
    /// exactly.
    /// </summary>
    private static void WaitForText(TestTable test, string key) =>
        test.StepUntil(() => CoreMenuMangerStaticContainer.instance!.GetScreenComponent<CoreTutorialUi>("CoreTutorialScreen")
            .GetComponentsInChildren<Text>().Any(text => text.text == key));

    private static bool IsAimed(TestTable test, BilliardTutorial lesson) => lesson.practiceHitTapAimAngleRange.InTheRange(GetAngle(test));

    /// <summary>
    /// Brings the angle into 0 to 360, as the range expects: -90 becomes 270 and 450 becomes 90.
    /// The added 360 is needed because % keeps the sign of a negative angle.
    /// </summary>
    private static float GetAngle(TestTable test) => ((float)test.table.cueAngleModel.angle % 360 + 360) % 360;
}
