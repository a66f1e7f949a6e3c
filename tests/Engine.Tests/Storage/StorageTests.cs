/*
 * Checks that settings and files survive a round trip through the persistent folder. xUnit builds
 * a new instance for each test case, so the constructor restarts the headless engine and empties
 * the folder before each one. The settings tests write through one SettingsStore and read through
 * another built on the same file name, so the asserted values come from disk and not from the
 * writer's memory.
 */
using System.Text;
using Lanternvale.Engine;

namespace Lanternvale.Tests;

public class StorageTests
{
    public StorageTests()
    {
        Headless.Start();
        Files.Wipe("");
    }

    [Fact]
    public void Settings_come_back_as_they_were()
    {
        var store = new SettingsStore("s.json");
        // The extreme integer, a fraction with no exact binary form and a text with quotes, a line
        // break and a non-ASCII sign would each expose a lossy format.
        store.SetInt("Level", int.MinValue);
        store.SetFloat("volume", 0.1f);
        store.SetText("volume#", "灯 \"x\"\n");
        store.SetText("was a number", "5");
        // Setting a number under a key that held a text removes the text, so GetText falls back to
        // "" after loading.
        store.SetInt("was a number", 5);
        store.SetInt("gone", 1);
        store.Delete("gone");
        store.Save();

        var again = new SettingsStore("s.json");
        Assert.Equal((int.MinValue, 0.1f, "灯 \"x\"\n"), (again.GetInt("Level"), again.GetFloat("volume"), again.GetText("volume#")));
        // Keys are case-sensitive: "level" misses the stored "Level" and yields the default of -1.
        Assert.Equal((5, "", -1), (again.GetInt("was a number"), again.GetText("was a number"), again.GetInt("level", -1)));
        Assert.False(again.Has("gone"));
    }

    [Fact]
    public void A_change_is_saved_by_itself_within_seconds()
    {
        App.Settings.SetInt("soon", 1);
        Frames.PassSeconds(6);
        Assert.Equal(1, new SettingsStore(App.Platform.SettingsFile).GetInt("soon"));
    }

    [Fact]
    public void What_could_not_be_saved_is_saved_later()
    {
        var store = new SettingsStore("s.json");
        // A folder with the file's name makes the first Save fail. That Save must not throw, and
        // must leave the change pending for the next one.
        var inTheWay = Directory.CreateDirectory(Path.Combine(Files.PersistentFolder, "s.json"));
        store.SetInt("a", 1);
        store.Save();
        inTheWay.Delete();
        store.Save();
        Assert.Equal(1, new SettingsStore("s.json").GetInt("a"));
    }

    [Fact]
    public void Two_games_side_by_side_keep_each_others_settings()
    {
        var first = new SettingsStore("s.json");
        first.SetInt("old", 1);
        first.SetInt("gone", 1);
        first.Save();
        var second = new SettingsStore("s.json");
        second.SetInt("old", second.GetInt("old") + 1);
        second.Delete("gone");
        first.SetText("first", "1");
        second.SetText("second", "2");
        // Each Save merges only the store's own changes into what the file holds by then, so the
        // second one keeps "first" and still removes "gone".
        first.Save();
        second.Save();
        // The last Save must leave "old" at 2 and "gone" deleted, although this store still
        // remembers 1 for both.
        first.SetInt("first", 3);
        first.Save();

        var after = new SettingsStore("s.json");
        Assert.Equal((2, 3, "", "2", false), (after.GetInt("old"), after.GetInt("first"), after.GetText("first"), after.GetText("second"), after.Has("gone")));
        Assert.Equal(1, first.GetInt("old")); // a game goes by what it knows until its end
    }

    [Fact]
    public void A_damaged_settings_file_is_kept_aside_and_named_once()
    {
        Files.Write("s.json", "{ \"Numbers\": { \"a\": ");
        var errors = new List<string>();
        void Note(string text, string stack, LogKind kind) => errors.Add(text);
        Log.Written += Note;
        var store = new SettingsStore("s.json");
        store.SetInt("a", store.GetInt("a", 7));
        store.Save();
        Log.Written -= Note;

        Assert.Contains("s.json.damaged", Assert.Single(errors));
        Assert.Equal(7, new SettingsStore("s.json").GetInt("a"));
        Assert.StartsWith("{ \"Numbers\"", Files.ReadText("s.json.damaged"));
    }

    [Theory]
    [InlineData("{}", 0)]
    [InlineData("""{ "Numbers": { "a": 3 } }""", 3)]
    [InlineData("\uFEFF{ \"Numbers\": { \"a\": 3 } }", 3)] // as some editors save it
    [InlineData("""{ "Numbers": { "a": 3 }, "Fractions": null, "Texts": null }""", 3)]
    public void A_settings_file_may_lack_some_of_its_groups(string text, int a)
    {
        Files.Write("s.json", text);
        var store = new SettingsStore("s.json");
        // In the last case the Texts group was loaded as null, and setting a text must work all
        // the same.
        store.SetText("b", "new");
        Assert.Equal((a, 0, "new"), (store.GetInt("a"), store.GetFloat("c"), store.GetText("b")));
    }

    [Fact]
    public void Files_are_written_with_their_folders_grow_and_are_wiped()
    {
        Files.Write("UI/Bag/BagView.assetbundle", "ab");
        Files.Append($"file://{Files.PersistentFolder}/UI/Bag/BagView.assetbundle", "cd"u8);
        Assert.Equal((4, "abcd"), (Files.Length("UI/Bag/BagView.assetbundle"), Files.ReadText("UI/Bag/BagView.assetbundle")));
        Assert.Equal(["Bag/BagView.assetbundle"], Files.List("UI"));

        // All four spellings name the persistent folder itself, "UI/.." by climbing back to it,
        // and DeleteFolder leaves that folder alone.
        foreach (var own in (string[])["", ".", "UI/..", Files.PersistentFolder]) Files.DeleteFolder(own);
        Assert.True(Files.Exists("UI/Bag/BagView.assetbundle"));
        Files.DeleteFolder("UI/Bag");
        Assert.False(Files.Exists("UI/Bag/BagView.assetbundle"));

        Files.Write("UI/Bag/BagView.assetbundle", "ab");
        Files.Wipe("UI");
        Assert.False(Files.Exists("UI/Bag/BagView.assetbundle"));
    }

    [Theory]
    [InlineData("../x")]
    [InlineData("a/../../x")]
    [InlineData("/etc/hostname")]
    [InlineData("file:///etc/hostname")]
    [InlineData("a\0b")]
    public void Paths_that_lead_outside_are_refused(string path)
    {
        Assert.Throws<UnauthorizedAccessException>(() => Files.ReadBytes(path));
        Assert.Throws<UnauthorizedAccessException>(() => Files.Write(path, "x"));
        // This sibling folder begins with the same characters as the persistent folder, so
        // comparing bare prefixes would let it through.
        Assert.Throws<UnauthorizedAccessException>(() => Files.Write($"{Files.PersistentFolder}-else/x", "x"));
        Assert.Throws<UnauthorizedAccessException>(() => Files.Write($"{Files.PackagedFolder}/x", "x"));
    }

    [Fact]
    public void Md5_is_written_in_lower_case() => Assert.Equal("900150983cd24fb0d6963f7d28e17f72", Digest.Md5(Encoding.ASCII.GetBytes("abc")));
}
