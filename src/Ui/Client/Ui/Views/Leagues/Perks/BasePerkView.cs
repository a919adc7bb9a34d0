/*
 * Common type that lets a league list different perks in one array.
 */
namespace Client.Ui.Views.Leagues.Perks;

public class BasePerkView;
