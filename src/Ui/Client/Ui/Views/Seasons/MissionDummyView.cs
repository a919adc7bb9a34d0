namespace Client.Ui.Views.Seasons;

/// <summary>The place of a mission that is still to come.</summary>
public class MissionDummyView
{
    public bool lockedByPass;
    public bool isPass;
    public int tokens;
}
