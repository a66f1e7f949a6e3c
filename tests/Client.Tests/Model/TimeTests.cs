using com.game.manager;
using com.game.Public.core;
using com.game.utils;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Model;

public sealed class TimeTests : IDisposable
{
    private const uint Evening = 1_600_000_000; // 13 September 2020, 12:26:40 in UTC

    public TimeTests() => LoginMode.Instance.Time_zone = 8;

    public void Dispose()
    {
        LoginMode.Instance.Time_zone = 0;
        Clock.Reset();
    }

    [Theory]
    [InlineData(0, "12:26")]
    [InlineData(8, "20:26")]
    [InlineData(12, "00:26")]
    [InlineData(13, "11:26")]
    [InlineData(20, "04:26")]
    [InlineData(24, "00:26")]
    public void Clocks_show_the_servers_zone(byte zone, string clock)
    {
        LoginMode.Instance.Time_zone = zone;
        Assert.Equal(clock, TimeUtil.GetTimeHhmm(Evening));
        Assert.Equal(Evening, TimeUtil.ConvertDateTimeInt(TimeUtil.GetTime(Evening)));
        Assert.Equal(uint.MaxValue, TimeUtil.ConvertDateTimeInt(TimeUtil.GetTime(uint.MaxValue)));
        Assert.Equal(0u, TimeUtil.ConvertDateTimeInt(TimeUtil.GetTime(-5)));
    }

    [Fact]
    public void Dates_have_many_forms()
    {
        Assert.Equal("2020/09/13 20:26:40", TimeUtil.GetTimeYyyymmddHhmmss(Evening));
        Assert.Equal("09-13 20:26:40", TimeUtil.GetTimeYyyymmddHhmmss5(Evening));
        Assert.Equal("13 September 2020", TimeUtil.GetTimeYyyymmdd2(Evening));

        const int month = 30 * 86400;
        ServerTime.Instance = new() { Timestamp = (int)Evening + month };
        Assert.Equal("20:26:40", TimeUtil.GetTimeYyyymmddHhmmss3(Evening));
        ServerTime.Instance.Timestamp += 86400;
        Assert.Equal("2020/09/13 20:26:40", TimeUtil.GetTimeYyyymmddHhmmss3(Evening));
    }

    [Theory]
    [InlineData("GetTimeMmss", 3725, "62:05")]
    [InlineData("GetTimeMmss", 90061, "1501:01")]
    [InlineData("GetTimeHhmmss", 90061, "25:01:01")]
    [InlineData("GetTimeHhmm", 3725, "01:02")]
    [InlineData("GetTimeHhmmssZ", 59, "59s")]
    [InlineData("GetTimeHhmmssZ", 60, "01min 00s")]
    [InlineData("GetTimeHhmmssZ", 3599, "59min 59s")]
    [InlineData("GetTimeHhmmssZ", 36000, "10h 00min 00s")]
    [InlineData("GetTimeHhmmss2", 3725, "1h 02min 05s")]
    [InlineData("GetTimeHhmmss3", 5, "5s")]
    [InlineData("GetTimeHhmmss3", 60, "1min 00s")]
    [InlineData("GetTimeDdHhmmss", 90061, "1d 01h 01min 01s")]
    [InlineData("GetTimeDdHhmmss2", 3725, "0d 01h 02min ")]
    [InlineData("GetTimeDdHhmm", 86399, "23:59")]
    [InlineData("GetTimeDdHhmm", 86400, "1d ")]
    [InlineData("GetCountdown", 90061, "1d 1h 1min 1s")]
    [InlineData("GetCountdown", 86461, "1d 1min 1s")]
    [InlineData("GetCountdown", 3600, "1h ")]
    [InlineData("GetCountdown", -3, "0s")]
    public void Spans_have_many_forms(string form, int seconds, string text) =>
        Assert.Equal(text, typeof(TimeUtil).GetMethod(form, [typeof(int)])!.Invoke(null, [seconds]));

    [Theory]
    [InlineData(59, "0min")]
    [InlineData(3600, "1h 0min")]
    public void Spans_without_seconds(uint seconds, string text) => Assert.Equal(text, TimeUtil.GetTimeHhmm2(seconds));

    [Theory]
    [InlineData(-100, "just now")]
    [InlineData(59, "just now")]
    [InlineData(60, "1 min ago")]
    [InlineData(86399, "23 h ago")]
    [InlineData(364 * 86400, "364 d ago")]
    [InlineData(729 * 86400, "1 y ago")]
    public void The_past_is_told_in_its_greatest_unit(int secondsAgo, string text)
    {
        ServerTime.Instance = new() { Timestamp = (int)Evening };
        Assert.Equal(text, TimeUtil.GetElapesdTimeDesc((uint)(Evening - secondsAgo)));
        Assert.Equal("just now", TimeUtil.GetElapesdTimeDesc(0));
    }
}
