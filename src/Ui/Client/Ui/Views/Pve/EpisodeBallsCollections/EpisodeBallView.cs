/*
 * Describes one ball of a collection, keeping collected apart from not yet watched.
 */
using Common.DataTypes.Pve.EpisodeBallsCollections;
using Orvex;

namespace Client.Ui.Views.Pve.EpisodeBallsCollections;

public class EpisodeBallView
{
    public string ballKey;
    public bool collected;
    public BallRarity rarity;
    public Sprite image;
    public bool unwatched;
}
