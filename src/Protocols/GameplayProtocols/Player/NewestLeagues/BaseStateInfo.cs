/*
 * Common root that lets ServerContext hold either active or inactive state.
 */
namespace Common.GameplayProtocols.Player.NewestLeagues;

public abstract class BaseStateInfo;
