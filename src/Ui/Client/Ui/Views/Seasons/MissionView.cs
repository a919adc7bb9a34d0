using Orvex;
using QuarnMobile.MathHelpers;

namespace Client.Ui.Views.Seasons;

public class MissionView
{
    public string missionKey;
    public IGoal goal;
    public bool lockedByPass;
    public bool isPass;
    public int tokens;
    public string localizedDescription;
    public Sprite icon;
    public bool swapAvailable;

    /// <summary>Null when the mission may be done in any club.</summary>
    public int? clubNumber;
}
