namespace Client.Core.ClubMatchTutorials;

/// <summary>Hints that are shown once in a player's first matches; the kind says which.</summary>
public interface IClubMatchTutorials;
