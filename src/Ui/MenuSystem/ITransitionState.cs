namespace QuarnMobile.Ui.MenuSystem;

/// <summary>Marks the states in which a menu is neither shown nor hidden.</summary>
public interface ITransitionState;
