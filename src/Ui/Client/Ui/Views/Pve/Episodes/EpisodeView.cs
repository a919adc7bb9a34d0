/*
 * Describes one episode: its place in the order, its levels, its unlock state and its look.
 */
using Orvex;
using QuarnMobile.MathHelpers;

namespace Client.Ui.Views.Pve.Episodes;

public class EpisodeView
{
    public string episodeKey;
    public bool unlocked;

    /// <summary>Null when no rating is asked for.</summary>
    public int? unlockRating;

    public int order;
    /// <summary>
    /// The levels that belong to this episode, given as a range of indexes.
    /// </summary>
    public RangeRaw<int> levelIndexRange;
    public bool empty;
    public Sprite background;
    public Sprite character;
    public Gradient gradient;
    public string localizedName;
}
