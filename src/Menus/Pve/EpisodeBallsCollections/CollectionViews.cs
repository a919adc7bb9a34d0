/*
 * Carries one episode's collection and its balls to the card, the deck and the progress widget.
 */
using Common.DataTypes.Pve.EpisodeBallsCollections;
using Orvex;

namespace Client.Ui.Views.Pve.EpisodeBallsCollections;

public class CollectionView
{
    public string episodeKey;
    public bool active;
    public bool completed;
    /// <summary>
    /// Counts from 0; the widgets show it plus one.
    /// </summary>
    public int order;
    public Sprite coverBackground;
    public Sprite character;
    public bool flipCharacter;
    public Gradient backgoundGradient;
    public Gradient detailsGradient;
    public Color rackBackgroundColor;
    /// <summary>
    /// In the order of the rack's slots, ten at most.
    /// </summary>
    public EpisodeBallView[] balls;
}

public class EpisodeBallView
{
    public string ballKey;
    public bool collected;
    public BallRarity rarity;
    public Sprite image;
    public bool unwatched;
}
