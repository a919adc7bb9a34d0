/*
 * Holds no settings: an empty class, useful only as a type.
 */
namespace Client.Core.Ai;

public class BilliardAiConfig;
