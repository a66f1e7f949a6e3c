using System.IO.Compression;
using com.game.account;
using com.game.data;
using com.game.manager;
using com.game.module.Confirm;
using com.game.Public.core;
using com.game.start;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.PracticeServer.Http;

namespace Lanternvale.Tests.Resources;

public sealed class StartTests : IDisposable
{
    private const string Texts = "Design/zh.assetbundle", Design = "Design/DesignData.assetbundle";

    private readonly Launch _game = new();

    public void Dispose()
    {
        ClientUpdate.TakesScripts = true;
        _game.Dispose();
    }

    [Fact]
    public void Newer_versions_arrive_before_the_game_and_take_effect()
    {
        _game.Server.Shelf
            .Publish(101, ("a/b.txt", "old"u8.ToArray()), ("gone.txt", "gone"u8.ToArray()), (Texts, Words("Test_News: yesterday")))
            .Publish(102, ("a/b.txt", "new"u8.ToArray()), ("gone.txt", null), (Texts, Words("Test_Break: one\u2028\nTest_News: today")));
        _game.Start().Until(() => _game.IsAtTheGate, "the sign-in");

        Assert.Equal(("new", null), (_game.Downloaded("a/b.txt"), _game.Downloaded("gone.txt")));
        Assert.Equal("today", LanguageManager.GetWord("Test_News").Trim());
        Assert.Equal("apk-version:1\r\nassetVersion:102", _game.Downloaded("LocalVersion.txt"));
        Assert.Equal(1, _game.Server.Count("b.txt"));

        _game.Start().Until(() => _game.IsAtTheGate, "the next sign-in");
        Assert.Equal(1, _game.Server.Count("b.txt"));
    }

    [Theory]
    [InlineData(WebFault.Missing)]
    [InlineData(WebFault.Longer)]
    [InlineData(WebFault.Changed)]
    [InlineData(WebFault.Cut)]
    [InlineData(WebFault.Silent)]
    public void A_file_that_goes_wrong_is_not_stored_and_the_player_may_try_again(WebFault fault)
    {
        _game.Server.Shelf.Publish(101, ("first.txt", "1"u8.ToArray()), ("second.txt", "second"u8.ToArray()));
        _game.Server.Faults["second.txt"] = fault;
        _game.Start().Until(() => _game.Question != null, "the question");
        Assert.Equal(("1", null), (_game.Downloaded("first.txt"), _game.Downloaded("second.txt")));
        Assert.EndsWith("assetVersion:100", _game.Downloaded("LocalVersion.txt"));

        _game.Server.Faults.Clear();
        _game.Press("btn_one");
        _game.Until(() => _game.IsAtTheGate, "the sign-in");
        Assert.Equal(("second", 1), (_game.Downloaded("second.txt"), _game.Server.Count("first.txt")));
    }

    [Fact]
    public void A_program_killed_in_the_middle_goes_on_at_the_next_start()
    {
        _game.Server.Shelf.Publish(101, ("x.txt", "older"u8.ToArray()), ("y.txt", "y"u8.ToArray())).Publish(102, ("x.txt", "newer"u8.ToArray()));
        _game.Server.Faults["y.txt"] = WebFault.Silent;
        _game.Start().Until(() => _game.Server.Count("y.txt") > 0, "the second file");
        App.Settings.Save();

        _game.Server.Faults.Clear();
        _game.Start().Until(() => _game.IsAtTheGate, "the sign-in");
        Assert.Equal(("newer", "y", 1), (_game.Downloaded("x.txt"), _game.Downloaded("y.txt"), _game.Server.Count("x.txt")));
    }

    [Theory]
    [InlineData(WebFault.Missing)]
    [InlineData(WebFault.Silent)]
    [InlineData(WebFault.Changed)] // something else answers, such as the page of a hotel's network
    public void Without_an_update_server_the_game_starts_with_what_it_has(WebFault fault)
    {
        _game.Server.Faults[".xml"] = fault;
        _game.Start().Until(() => _game.IsAtTheGate, "the sign-in");
    }

    [Fact]
    public void A_file_in_the_place_of_a_folder_gives_way_and_a_folder_in_that_of_a_file()
    {
        Directory.CreateDirectory(Path.Combine(_game.Downloads, "LocalVersion.txt", "full"));
        File.WriteAllText(Path.Combine(_game.Downloads, "a"), "in the way");
        _game.Server.Shelf.Publish(101, ("a/b/c.txt", "new"u8.ToArray()));
        _game.Start().Until(() => _game.IsAtTheGate, "the sign-in");
        Assert.Equal("new", _game.Downloaded("a/b/c.txt"));
        Assert.EndsWith("assetVersion:101", _game.Downloaded("LocalVersion.txt"));
    }

    [Fact]
    public void A_file_outside_the_games_folder_is_refused()
    {
        _game.Server.Shelf.Publish(101, ("../outside.txt", "x"u8.ToArray()));
        _game.Server.Shelf.Put("/outside.txt", "x"u8.ToArray());
        _game.Start().Until(() => _game.Question != null, "the question");
        Assert.False(File.Exists(Path.Combine(_game.Downloads, "..", "outside.txt")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Scripts_are_taken_only_from_a_server_that_somebody_has_named(bool isNamed)
    {
        ClientUpdate.TakesScripts = isNamed;
        _game.Server.Shelf.Publish(101, ("LuaScripts/LuaMain.lua", "print 'hello'"u8.ToArray()), ("news.txt", "news"u8.ToArray()));
        _game.Start().Until(() => _game.IsAtTheGate, "the sign-in");
        Assert.Equal((isNamed, "news"), (_game.Downloaded("LuaScripts/LuaMain.lua") != null, _game.Downloaded("news.txt")));
    }

    [Fact]
    public void Resources_of_a_newer_program_replace_older_downloads_but_not_the_players_settings()
    {
        _game.Server.Shelf.Publish(101, ("old.txt", "old"u8.ToArray()));
        _game.Start().Until(() => _game.IsAtTheGate, "the sign-in");
        App.Settings.SetInt("volume", 7);
        App.Settings.Save();

        File.WriteAllText(Path.Combine(_game.Packaged, "Version.txt"), "apk-version:1\nassetVersion:105");
        _game.Start().Until(() => _game.IsAtTheGate, "the next sign-in");
        Assert.Null(_game.Downloaded("old.txt"));
        Assert.Equal((7, ""), (App.Settings.GetInt("volume"), App.Settings.GetText("md5_old.txt")));
    }

    [Fact]
    public void A_newer_program_is_fetched_in_pieces_checked_and_shown()
    {
        var program = new byte[300_000];
        new Random(1).NextBytes(program);
        _game.Server.Shelf.Put("/game.apk", program);
        AnnounceProgram(program.Length);
        _game.Server.Shelf.Announce("pkg_md5", Digest.Md5(program));
        _game.Server.Faults["game.apk"] = WebFault.Cut;
        _game.Start().Until(() => _game.Server.Count("game.apk") > 1, "the second attempt");
        _game.Server.Faults["game.apk"] = WebFault.IgnoresRange;
        _game.Until(() => _game.Platform.Device.Opened.Count > 0, "the package in its folder");

        Assert.Equal(program, File.ReadAllBytes(_game.Platform.Device.Opened[0]));
        Assert.False(_game.IsAtTheGate);
    }

    [Theory]
    [InlineData(500)]
    [InlineData(2000)]
    public void Another_program_than_the_announced_one_is_thrown_away(int length)
    {
        _game.Server.Shelf.Put("/game.apk", new byte[length]);
        AnnounceProgram(1000);
        _game.Start().Until(() => _game.Question != null, "the question");

        _game.Server.Shelf.Put("/game.apk", new byte[1000]);
        _game.Press("btn_one");
        _game.Until(() => _game.Platform.Device.Opened.Count > 0, "the package in its folder");
    }

    [Fact]
    public void A_program_of_unknown_size_is_fetched_all_the_same()
    {
        _game.Server.Shelf.Put("/game.apk", new byte[700]);
        _game.Server.Shelf.Announce("apkVersion2", "2");
        _game.Server.Shelf.Announce("pkg_url", _game.Server.Address + "/game.apk");
        _game.Start().Until(() => _game.Platform.Device.Opened.Count > 0, "the package in its folder");

        Assert.Equal(700, new FileInfo(_game.Platform.Device.Opened[0]).Length);
        Assert.Equal("CheckUpdate:2,1\n", _game.Downloaded("log.txt"));
    }

    private void AnnounceProgram(int size)
    {
        foreach (var (name, value) in (ReadOnlySpan<(string, string)>)
            [("apkVersion2", "2"), ("pkg_url", _game.Server.Address + "/game.apk"), ("pkg_size", $"{size}")]) _game.Server.Shelf.Announce(name, value);
    }

    [Fact]
    public void A_damaged_data_package_is_thrown_away_and_asked_for_again()
    {
        using var game = new Launch("002001");
        game.Server.Shelf.Put("/data.zip", new byte[1000]);
        game.Server.Shelf.OfferData("1", game.Server.Address + "/data.zip", 1000);
        game.Start().Until(() => game.Question != null, "the question");
        Assert.False(File.Exists(Path.Combine(game.Downloads, "update_1.zip")));

        game.Server.Shelf.Put("/data.zip", Zip(("Model/x.txt", "x")));
        game.Press("btn_one");
        game.Until(() => game.IsAtTheGate, "the sign-in");
        Assert.Equal("x", game.Downloaded("Model/x.txt"));
    }

    [Fact]
    public void A_data_package_that_was_not_offered_is_looked_for_anew()
    {
        using var game = new Launch("002001");
        game.Start().Until(() => game.Question != null, "the question");

        var package = Zip(("Model/x.txt", "x"));
        game.Server.Shelf.Put("/data.zip", package);
        game.Server.Shelf.OfferData("1", game.Server.Address + "/data.zip", package.Length);
        game.Press("btn_one");
        game.Until(() => game.IsAtTheGate, "the sign-in");
        Assert.Equal("x", game.Downloaded("Model/x.txt"));
    }

    [Fact]
    public void Damaged_design_data_is_told_and_read_again_from_what_came_with_the_program()
    {
        _game.Server.Shelf.Publish(101, (Design, new BundleWriter(Design).Add(new TextAsset("DesignData", "broken"u8.ToArray())).ToArray()));
        _game.Start().Until(() => ConfirmMgr.Instance.CurrentConfirmView is { visible: true }, "the question");
        Assert.Contains(Design, ConfirmMgr.Instance.CurrentConfirmView!.labTips.Text);
        ConfirmMgr.Instance.CurrentConfirmView.btnOk.OnClick();
        _game.Until(() => _game.IsAtTheGate, "the sign-in");
        Assert.NotEmpty(BaseDataMgr.instance.GetDataListByType<SysMapVo>());
    }

    [Theory]
    [InlineData("info.txt")]
    [InlineData("UI/Font/SimHei.assetbundle")]
    [InlineData("UI/Font/W8.assetbundle")]
    [InlineData("UI/Common/common.assetbundle")]
    [InlineData(Texts)]
    [InlineData(UpdateView.RandomBgPath)]
    [InlineData(UpdateView.url)]
    [InlineData(SDKLoginView.url)]
    [InlineData("EffectResource/TARNIS/UI/30015/30015.assetbundle")]
    public void A_damaged_download_gives_way_to_what_came_with_the_program(string file)
    {
        var whole = File.ReadAllBytes(Path.Combine(_game.Packaged, file));
        var download = Path.Combine(_game.Downloads, file);
        Directory.CreateDirectory(Path.GetDirectoryName(download)!);
        File.WriteAllBytes(download, whole[..(whole.Length / 2)]);
        _game.Start().Until(() => _game.IsAtTheGate, "the sign-in");
        Assert.False(File.Exists(download));
    }

    [Fact]
    public void A_program_without_texts_says_that_it_is_damaged()
    {
        Directory.Delete(Path.Combine(_game.Packaged, "Design"));
        _game.Start().Until(() => ViewTree.go.Exists && ViewTree.go.Get<Label>("Logo/info")?.Text.Contains("damaged") == true, "the sentence");
    }

    [Fact]
    public void A_download_that_has_changed_since_is_noticed_and_fetched_again()
    {
        var whole = File.ReadAllBytes(Path.Combine(_game.Packaged, UpdateView.url));
        _game.Server.Shelf.Publish(101, (UpdateView.url, whole));
        _game.Start().Until(() => _game.IsAtTheGate, "the sign-in");
        var download = Path.Combine(_game.Downloads, UpdateView.url);
        File.WriteAllBytes(download, System.Text.Encoding.Latin1.GetBytes(System.Text.Encoding.Latin1.GetString(whole).Replace("silder", "sildes")));
        foreach (var isThere in (bool[])[false, true])
        {
            _game.Start().Until(() => _game.IsAtTheGate, "the next sign-in");
            Assert.Equal(isThere, File.Exists(download) && File.ReadAllBytes(download).AsSpan().SequenceEqual(whole));
        }
    }

    private static byte[] Words(string line) =>
        new BundleWriter(Texts).Add(new TextAsset("zh", System.Text.Encoding.UTF8.GetBytes(ContentTexts() + line.Replace(": ", ":") + "\n"))).ToArray();

    private static string ContentTexts() => ((TextAsset)Bundle.Open(Path.Combine(ContentBuilder.Content.Folder, Texts)).Main!).Text;

    private static byte[] Zip(params (string Name, string Text)[] files)
    {
        using var bytes = new MemoryStream();
        using (var zip = new ZipArchive(bytes, ZipArchiveMode.Create))
            foreach (var (name, text) in files)
            {
                using var entry = new StreamWriter(zip.CreateEntry(name).Open());
                entry.Write(text);
            }
        return bytes.ToArray();
    }
}
