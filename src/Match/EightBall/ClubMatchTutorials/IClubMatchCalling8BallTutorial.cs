/*
 * Tells whether the eight-ball calling hint is available, and records its showing.
 */
namespace Client.Core.ClubMatchTutorials;

public interface IClubMatchCalling8BallTutorial : IClubMatchTutorials
{
    bool isAvailable { get; }

    void SetHintShown();
}
