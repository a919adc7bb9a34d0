/*
 * Pairs a level difficulty with the colours of its panel, button frame and header.
 */
using Common.DataTypes.Pve;
using Orvex;

namespace Client.Ui.Views.Pve.Episodes;

public class EpisodeLevelDifficultyView
{
    public LevelDifficulty levelDifficulty;
    public Color panelPlainColor;
    public Color buttonFramePlainColor;
    public Color headerFrameFillColor;
}
