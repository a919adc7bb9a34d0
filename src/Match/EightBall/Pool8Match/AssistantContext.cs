/*
 * Carries the data of the assistant that a participant brings into the match, which
 * Participant.Assistant.ParticipantComponent reads straight from here.
 */
using Orvex;

namespace Common.Core.Pool8Match;

public class AssistantContext
{
    public string assistantKey = null!;
    public string localizedName = null!;
    public Sprite assistantBigIcon = null!;
    /// <summary>
    /// The energy values are stored next to isEnoughCharge, and changing them doesn't update that
    /// flag.
    /// </summary>
    public int energy;
    public int maxEnergy;
    public int additionalEnergyCount;

    /// <summary>Charged enough to be of help in this match.</summary>
    public bool isEnoughCharge;
    public Ability ability = null!;
    public int level;

    public class Ability
    {
        public Sprite icon = null!;
    }
}
