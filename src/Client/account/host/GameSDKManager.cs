using Lanternvale.Engine;

namespace com.game.account;

/// <summary>
/// Stands in for the publisher's kit on the phone. It signs the player in under the device's id, or leaves it to the game to ask for a
/// name. Orders go to the <see cref="PracticeShop"/>. What the kit would only count or show of its own is passed over.
/// </summary>
public sealed class GameSDKManager(bool knowsPlayer = true)
{
    public const string ClassName = "com.vrux.game.sdks.GameSDKManager";
    private const string Initialised = "1_", SignedIn = "2_", Paid = "3_";

    private readonly PracticeShop shop = new(static result => Answer(Paid + result));

    public void init() => Answer(Initialised + "0");

    public void login()
    {
        var account = knowsPlayer ? App.Device.Id : "";
        var token = account == "" ? "" : Digest.Md5(account);
        Answer(SignedIn + (Main.MySDKManager is EngAndroidSDKManager ? $"{account}_{token}" : $"{new Json { ["userid"] = account, ["token"] = token }}"));
    }

    /// <summary>A phone's kit asks in a dialog of its own; this one borrows the game's.</summary>
    public void quitGame(string role) => AppNet.main.AskWhetherToQuit(static () => Host.Answer("driver", "BeforeQuitGameCallBack", ""));

    /// <summary>All that one can do there is to sign in again.</summary>
    public void userCenter() => login();

    public void killGame() => App.Quit();

    public void pay(string order) => shop.Offer(Json.Parse(order));

    public void enterScene(string role) => shop.ReportWhatIsLeft();

    public void auth(string platform) { }
    public void register() { }
    public void logout() { }
    public void setUid(string id) { }
    public void uploadScore(string board, string score) { }
    public void createRole(string role) { }
    public void roleUpgrade(string role) { }
    public void loginStastic(string server) { }
    public void setGoodsCode(string codes) { }
    public void payFeedback(string result) { }
    public void extFunc(string type, string data) { }

    private static void Answer(string text) => Host.Answer("driver", "SDKKitOnResponse", text);
}
