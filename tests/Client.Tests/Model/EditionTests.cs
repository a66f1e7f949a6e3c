/*
 * Pins what depends on the channel the client was built for: feature flags, price lists, service
 * addresses and the way money is written. The channel is class-wide state, so a test sets it
 * through the nested Channel and gets the earlier one back on disposal. Values are read while that
 * Channel is alive, since the properties look at the current channel on each call. Rules for
 * addresses and server settings are checked here too.
 */
using com.game.account;
using com.game.consts;
using com.game.manager;
using com.game.start;
using com.game.Public.core;
using com.game.utils;

namespace Lanternvale.Tests.Model;

public class EditionTests
{
    /// <summary>
    /// The delegates call the static getters anew each time, so one dictionary serves all channels.
    /// A new public bool property joins by itself, and any row where it is true must then name it.
    /// </summary>
    private static readonly Dictionary<string, Func<bool>> Flags = typeof(GameConst).GetProperties()
        .Where(flag => flag.PropertyType == typeof(bool))
        .ToDictionary(flag => flag.Name, flag => flag.GetGetMethod()!.CreateDelegate<Func<bool>>());

    /// <summary>
    /// Each row lists the full set of true flags, so an extra one fails as well. Ids are compared
    /// as written: 401 and 000401 differ by IsVantorTw.
    /// </summary>
    [Theory]
    [InlineData("004002", "IsKr isOneStore")]
    [InlineData("000200", "IsOstrel IsQuickAndroid IsSimpleVer")]
    [InlineData("000184", "IsSimpleVer IsYingYongBao")]
    [InlineData("000403", "IsFantiVer IsFantiVer_2 IsVantorTw")]
    [InlineData("000404", "IsFantiVer IsFantiVer_2 IsVantorTw")]
    [InlineData("001005", "IsEngMob")]
    [InlineData("001002", "IsEngMob IsEnglishVer")]
    [InlineData("900000", "")]
    [InlineData("900002", "IsEnglishVer")]
    [InlineData("290450", "IsFantiVer")]
    [InlineData("290401", "IsFantiVer IsVantorTw")]
    [InlineData("401", "IsFantiVer")]
    [InlineData("000401", "IsFantiVer IsVantorTw")]
    [InlineData("100200", "IsYueyu")]
    [InlineData("292099", "IsThai")]
    [InlineData("000501", "IsXinmaZh")]
    [InlineData("001199", "IsXinmaEn")]
    [InlineData("none", "")]
    public void A_channel_chooses_its_editions(string channel, string flags)
    {
        using var _ = new Channel(channel);
        // Ordinal order puts capitals before small letters, so isOneStore comes after IsKr.
        Assert.Equal(flags, string.Join(' ', Flags.Where(flag => flag.Value()).Select(flag => flag.Key).Order(StringComparer.Ordinal)));
    }

    [Theory]
    [InlineData("000401", 1000)]
    [InlineData("290003", 1100)]
    [InlineData("001003", 2100)]
    [InlineData("200002", 7000)]
    [InlineData("004001", 9600)]
    [InlineData("000011", 0)]
    public void An_edition_has_its_price_lists(string channel, int mode)
    {
        using var _ = new Channel(channel);
        // The mode is worked out once from the channel, so this call has to follow the change of
        // channel.
        GameConfig.initMoneyMode();
        Assert.Equal(mode, GameConfig.Money_Pay_MODE);
    }

    [Fact]
    public void Each_edition_asks_its_own_services()
    {
        // No port is given, so the 8000 of the service is added below; the statistics address
        // keeps its own 5005.
        ServiceAddresses.Set(Service.Auth, EditionGroup.Thai, "https://auth.example.org");
        // The closing slash must not be doubled in the finished address.
        ServiceAddresses.Set(Service.Push, EditionGroup.Publisher, "https://push.example.org/");
        ServiceAddresses.Set(Service.Statistics, EditionGroup.Thai, "http://localhost:5005");
        ServiceAddresses.Set(Service.Transfer, EditionGroup.Mainland, "http://127.0.0.1"); // other tests have servers of their own
        using (new Channel("002001"))
        {
            Assert.Equal("https://auth.example.org:8000/auth", GameConst.COMMON_AUTH_URL);
            Assert.Equal("http://localhost:5005/load_step", GameConst.LOAD_STEP_URL);
            // Only the publisher's push address was set, so the Thai edition does not get it.
            Assert.Equal("http://127.0.0.1/api/get_push_msg.php", GameConst.GET_PUSH_MSG_URL);
        }
        // These three channels share the publisher's push service. Each turn of the loop puts the
        // channel back before the next begins.
        foreach (var channel in new[] { "001003", "000011", "000241" })
        {
            using var _ = new Channel(channel);
            Assert.Equal("https://push.example.org/api/set_push_setting.php", GameConst.SET_PUSH_SETTING_URL);
        }
        // Both Channels are gone by now, so this is read under the channel from before.
        Assert.Equal("http://127.0.0.1:8000/qqmarket_trans", GameConst.COMMON_MID_URL);
    }

    /// <summary>
    /// Plain http passes for the own machine only, another scheme not even there, and an address
    /// without a scheme is refused.
    /// </summary>
    [Theory]
    [InlineData("http://auth.example.org")]
    [InlineData("ftp://127.0.0.1")]
    [InlineData("auth.example.org")]
    public void Services_elsewhere_are_reached_by_https_only(string address)
    {
        // Each setter is tried by itself, so one that accepts the address cannot hide behind
        // another that throws.
        foreach (var set in (Action[])[() => ServiceAddresses.Set(Service.Auth, EditionGroup.Korean, address), () => OwnAccountService.Base = address,
            () => ClientUpdate.domain = address, () => ClientUpdate.ChosenDomain = address, () => ClientUpdate.TestDomain = address, () => ServerListInfo.PatchHost = address])
            Assert.Throws<ArgumentException>(set);
    }

    [Fact]
    public void A_setting_of_the_server_that_is_no_number_costs_no_other()
    {
        // The first value is too large for 32 bits and the second is a word; the third must still
        // arrive, so each entry has to fail alone.
        GameConfig.setKeyStringDic([new() { key = 102, val = "99999999999" }, new() { key = 411, val = "many" }, new() { key = 413, val = "face" }]);
        Assert.Equal("face", GameConfig.HeadIconSt);
    }

    /// <summary>
    /// Dollar prices take 649 as cents and give 6.49; the other currencies keep the number whole.
    /// The two helpers may differ within one edition.
    /// </summary>
    [Theory]
    [InlineData("001003", "$6.49", "$6.49")]
    [InlineData("000401", "649 coins", "NT 649")]
    [InlineData("004001", "649 coins", "649₩")]
    [InlineData("002001", "649 coins", "$6.49")]
    [InlineData("000011", "649 coins", "649 coins")]
    public void Money_is_written_as_the_edition_does(string channel, string recharge, string price)
    {
        using var _ = new Channel(channel);
        Assert.Equal((recharge, price), (StringUtils.ShowMoney(649), StringUtils.showRMB(649)));
    }

    /// <summary>
    /// The band is the first bound not below the level: 25 goes to 30 and 20 stays 20. Above the
    /// last bound, 35 falls back to 30.
    /// </summary>
    [Theory]
    [InlineData(25, 30)]
    [InlineData(20, 20)]
    [InlineData(5, 10)]
    [InlineData(35, 30)]
    public void A_level_falls_into_a_band(int level, int band) => Assert.Equal(band, GameConst.GetLevelFromList(level, [10, 20, 30]));

    /// <summary>The channel of a test; after it there is the one from before.</summary>
    private sealed class Channel : IDisposable
    {
        /// <summary>
        /// Field initializers run before the constructor's body, so this still reads the old
        /// channel.
        /// </summary>
        private readonly string? _before = SDKType.GetValue();

        public Channel(string id) => SDKType.init(id);

        public void Dispose() => SDKType.init(_before ?? "");
    }
}
