/*
 * Stands for a level place with no level data in it.
 */
namespace Client.Ui.Views.Pve.Episodes;

public class EmptyEpisodeLevelView : BaseEpisodeLevelView;
