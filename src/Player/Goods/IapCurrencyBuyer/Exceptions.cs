namespace Client.Player.IapCurrencyBuyer;

// Why a purchase didn't come about. First what the store says:

public sealed class UserCancelledException : Exception;

public sealed class PaymentDeclinedException : Exception;

public sealed class PurchasingUnavailableException : Exception;

public sealed class IapKeyUnavailableException : Exception;

/// <summary>This product or one of its group is still with the store.</summary>
public sealed class PreviousRequestWaitToBeProcessedException : Exception;

/// <summary>The store put the purchase off or gave no answer. It may still come through.</summary>
public sealed class DelayingByStoreException : Exception;

public sealed class OtherErrorException : Exception;

// Then what the server says:

public sealed class ProcessedByAnotherPlayerException : Exception;

public sealed class ProcessingFailedException : Exception;

/// <summary>The purchase is kept, and sent again by itself.</summary>
public sealed class WillBeProcessedLaterException : Exception;
