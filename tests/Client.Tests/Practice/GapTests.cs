using System.Text.RegularExpressions;
using Proto;

namespace Lanternvale.Tests.Practice;

/// <summary>
/// What the client can hear, ask for and read, but the practice server never says, answers or fills in. Each has its reason here. A new handler,
/// request or field needs a rule, or a line.
/// </summary>
public partial class GapTests
{
    private static readonly (string Because, string What)[] NeverSent =
    [
        ("only scripts ask for it", "14_44 14_45 21_8 31_9 31_10 31_14 31_64 31_65 36_14 66_4 76_3 76_34 76_35 77_2 81_4 81_5 81_6 81_7 81_11 81_12 81_14 81_15 130_7"),
        ("no panel shows it", "14_25 16_3 29_33 31_42 38_32 38_35 38_36 38_37 38_38 58_2 58_3 77_27 81_2 81_8 81_9 81_10 81_13 125_12"),
        ("it says no more than that a report has come", "4_12 36_16 38_18 102_10"),
        ("all is paid at once, so the request is always refused", "8_21"),
        ("another message says the same", "29_58 29_65 29_67 55_15 120_7"),
        ("it takes operators, real stores or the laws on young players", "1_8 3_50 11_3 45_1 45_7"),
        ("the invented players have no pets that fall and rob no escort, and no monster is healed", "4_22 4_41 85_13"),
    ];

    private static readonly (string Because, string What)[] NeverAnswered =
    [
        ("only scripts ask it", "8_19 21_8 31_9 31_10 31_14 31_64 31_65 36_14 38_19 66_4 81_4 81_5 81_6 81_7 81_11 81_12 81_14 81_15 130_7"),
        ("it takes a real store", "45_1"),
    ];

    private static readonly (string Because, string What)[] NeverFilled =
    [
        ("it belongs to a publisher's edition", "channelInfo closeFunctions info2 nation qqZoneid senderNation"),
        ("nobody on a map is disguised as a pet, gathers or lets a pet fight through the server", "actorPet cbPet collect petStar"),
        ("no such bonus, card or prize is given", "diamReward extraTimes isSpec luckExp rewardData"),
        ("the usual value is right, or the client works it out", "customFace hasCombine lastEffectTime modelRatio refinePoint"),
    ];

    private static readonly string Client = Source("src/Client"), Server = Source("tools/PracticeServer");

    [Fact]
    public void Every_message_that_the_client_hears_is_sent_or_has_a_reason() =>
        AssertListed(NeverSent, Handler().Matches(Client).Select(Number).Except(Message().Matches(Server).Select(Number)));

    [Fact]
    public void Every_request_of_the_client_has_a_rule_or_a_reason() =>
        AssertListed(NeverAnswered, Writer().Matches(Client).Select(Number).Except(Rule().Matches(Server).Concat(State().Matches(Server)).Select(Number)));

    [Fact]
    public void Every_field_that_the_client_reads_is_known_to_the_server_or_has_a_reason()
    {
        HashSet<string> read = [.. Member().Matches(Client).Select(static match => match.Groups[1].Value)], known = [.. Word().Matches(Server).Select(static match => match.Value)];
        AssertListed(NeverFilled,
            from type in typeof(BaseProto).Assembly.GetExportedTypes()
            where known.Contains(type.Name) && type.Namespace is "Proto" or "PCustomDataType"
            from field in type.GetFields()
            where read.Contains(field.Name) && !known.Contains(field.Name)
            select field.Name);
    }

    private static void AssertListed((string Because, string What)[] list, IEnumerable<string> found) =>
        Assert.Equal(string.Join(' ', list.SelectMany(static one => one.What.Split(' ')).Order()), string.Join(' ', found.Distinct().Order()));

    private static string Number(Match match) => match.Groups[1].Value;

    private static string Source(string folder) => string.Concat(
        from file in Directory.EnumerateFiles(Path.Combine(Repository.Root, folder), "*.cs", SearchOption.AllDirectories)
        where !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}")
        select File.ReadAllText(file));

    [GeneratedRegex(@"\bFun_(\d+_\d+)\b")]
    private static partial Regex Handler();

    [GeneratedRegex(@"Msg_(\d+_\d+)\b")]
    private static partial Regex Message();

    [GeneratedRegex(@"\bwrite_(\d+_\d+)\b")]
    private static partial Regex Writer();

    [GeneratedRegex(@"\bRequest_(\d+_\d+)\b")]
    private static partial Regex Rule();

    [GeneratedRegex(@"\[State[^\]]*\]\s*public static \w+Msg_(\d+_\d+)")]
    private static partial Regex State();

    [GeneratedRegex(@"\.(\w+)")]
    private static partial Regex Member();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();
}
