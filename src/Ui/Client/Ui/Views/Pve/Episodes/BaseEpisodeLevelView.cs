/*
 * Common type that lets real and empty levels share one list.
 */
namespace Client.Ui.Views.Pve.Episodes;

public abstract class BaseEpisodeLevelView;
