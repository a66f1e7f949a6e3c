/*
 * Checks four rules around signing in: the address that confirms an account, the daily count of
 * visits, the making of random names and the reading of a platform's answers. The channel and the
 * modes are shared by the whole process, so tests clear a mode that already exists and set the
 * channel they need before they begin.
 */
using com.game.account;
using com.game.manager;
using com.game.Public.core;
using Lanternvale.Engine;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Account;

public class AccountRuleTests
{
    /// <summary>
    /// The extra value becomes openuid for the first channel and timestamp for the second, while
    /// the third ignores it. Escaping is by UTF-8 bytes: "ü" turns into %C3%BC and a space into
    /// %20.
    /// </summary>
    [Theory]
    [InlineData("000401", "a&b ü", "&openuid=a%26b%20%C3%BC&nickname=&sex=&timestamp=")]
    [InlineData("004001", "17", "&timestamp=17")]
    [InlineData("000001", "17", "")]
    public void The_account_is_confirmed_with_what_the_edition_asks_for(string channel, string extra, string expected)
    {
        using var game = new Game();
        LoginMode.Existing?.Clear();
        SDKType.init(channel);
        LoginMode.Instance.UpdateLoginInfo("me & you", "t/1", channel, "0", "");
        LoginMode.Instance.UpdateLoginChannelInfo(Json.List(extra));
        Assert.EndsWith($"/auth?accname=me%20%26%20you&platform={channel}&token=t%2F1&fcm=0{expected}", LoginMode.Instance.CommonAuthUrl);
        // The channel was set by a static call, so 000001 is put back for whatever runs next.
        SDKType.init("000001");
        LoginMode.Instance.Clear();
    }

    /// <summary>
    /// The stored text reads "day.visits". On day 377 "377.5" goes on to 6, while another day, an
    /// empty text or an unreadable one starts again at 1.
    /// </summary>
    [Theory]
    [InlineData("", 1)]
    [InlineData("377.5", 6)]
    [InlineData("376.5", 1)]
    [InlineData("damaged", 1)]
    public void Visits_are_counted_by_the_day(string stored, int visits)
    {
        using var game = new Game();
        ServerTime.Instance.Timestamp = (int)new DateTimeOffset(2026, 12, 5, 10, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();
        Assert.Equal(($"377.{visits}", visits), (LoginMode.Instance.GetLoginNumOnDate(stored), LoginMode.Instance.LogInNum));
    }

    [Fact]
    public void Invented_people_keep_their_names()
    {
        using var game = new Game();
        SDKType.init("900002");
        RoleRandomNameMode.Existing?.Clear();
        var names = RoleRandomNameMode.Instance;
        // Before the lists are loaded the answer is an empty name, not an error.
        Assert.Equal("", names.getRandomName(1, 7));
        names.LoadRandomNameCallback("<root><special>a,b,c</special><man><single>K,L</single><first>f</first><second>s</second></man>"
            + "<women><single>M</single><first>f</first><second>s</second></women></root>");
        // The result fits indexes that wrap round: 7 in three special parts is "b", made a
        // capital, 7 in two single names is "L", and 8 in the special parts is "c".
        Assert.Equal("BLc", names.getRandomName(1, 7)); // 7 names the last layout and the parts at 7 and 8
        SDKType.init("000001");
    }

    /// <summary>
    /// The number before the underscore is the kind of answer. Kind 1 runs the callback even where
    /// the result is 0; kind 4 and a text without an underscore do not.
    /// </summary>
    [Theory]
    [InlineData("000064", "1_1", 1, 1)]
    [InlineData("000401", "1_1", 0, 1)]
    [InlineData("000401", "4_1", 0, 0)]
    [InlineData("000401", "?", 0, 0)]
    public void The_platform_is_heard_by_the_kind_of_its_answer(string channel, string answer, int result, int calls)
    {
        Headless.Start();
        var (manager, called) = (new AndroidSDKManager(), 0);
        manager.SetSDKType(channel);
        manager.SDKInit(new("", ""), () => called++);
        manager.AnySDKCallBack(answer);
        Assert.Equal((result, calls), (manager.initResult, called));
    }
}
