/*
 * Forwards statistics events to the host class that PlatformInterface names. Each public method
 * packs its parameters, in their declared order, into an array for Tell, which adds the calling
 * method's own name and hands both to Host.Call. The C# names and parameter orders are therefore
 * what the host sees. No result is read and no state is kept.
 */
using System.Runtime.CompilerServices;

namespace com.game.account;

/// <summary>Events for a statistics service behind the publisher's platform: each is a method of that name there.</summary>
public static class ZVRQThirdStatistics
{
    public static void tdgaSetAccount(string accountId) => Tell([accountId]);
    public static void tdgaSetAccountType(int accountType) => Tell([accountType]);
    public static void tdgaSetAccountName(string name) => Tell([name]);
    public static void tdgaSetLevel(int level) => Tell([level]);
    public static void tdgaSetGender(int gender) => Tell([gender]);
    public static void tdgaSetAge(int age) => Tell([age]);
    public static void tdgaSetGameServer(string gameServer) => Tell([gameServer]);
    public static void tdgaOnChargeSuccess(string orderId) => Tell([orderId]);
    public static void tdgaOnReward(double virtualCurrencyAmount, string reason) => Tell([virtualCurrencyAmount, reason]);
    public static void tdgaOnPurchase(string item, int itemNumber, double priceInVirtualCurrency) => Tell([item, itemNumber, priceInVirtualCurrency]);
    public static void tdgaOnUse(string item, int itemNumber) => Tell([item, itemNumber]);
    public static void tdgaOnBegin(string missionId) => Tell([missionId]);
    public static void tdgaOnCompleted(string missionId) => Tell([missionId]);
    public static void tdgaOnFailed(string missionId, string cause) => Tell([missionId, cause]);
    public static void tdgaOnEvent(string eventId, string jsonEventData) => Tell([eventId, jsonEventData]);

    public static void tdgaOnChargeRequest(
        string orderId, string iapId, double currencyAmount, string currencyType, double virtualCurrencyAmount, string paymentType) =>
        Tell([orderId, iapId, currencyAmount, currencyType, virtualCurrencyAmount, paymentType]);

    /// <summary>
    /// The compiler fills in method with the caller's name: tdgaSetLevel(5) calls the host's
    /// "tdgaSetLevel" with the one argument 5. Renaming a public method changes the host call, and
    /// a helper placed between would send its own name instead. Callers leave the second argument
    /// out.
    /// </summary>
    private static void Tell(object[] arguments, [CallerMemberName] string method = "") =>
        Host.Call(PlatformInterface.SDK_JAVA_CLASS, method, arguments);
}
