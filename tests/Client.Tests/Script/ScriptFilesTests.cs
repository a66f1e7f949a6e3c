/*
 * Checks how script files are found and started: which file wins, which are ignored, and what
 * happens when a script fails or does not end. Each test opens a Game and starts the scripts, then
 * installs files and asks for them with require. A file that is ignored shows as true, because
 * that is what require returns for a chunk without a result.
 */
using com.game.module.Hotfix;
using com.game.start;
using Lanternvale.Engine;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Script;

public class ScriptFilesTests
{
    [Fact]
    public void An_error_at_start_is_logged_and_the_start_goes_on()
    {
        using var game = new Game();
        Scripts.Start("isHalfDone = true; error('the well is dry')");
        Assert.Contains(game.Errors, error => error.Contains("the well is dry"));
        // The global set before the error survives, so the script ran up to that point.
        Assert.Equal(true, Scripts.Eval("isHalfDone"));
    }

    [Theory]
    [InlineData("while true do end")]
    [InlineData("while true do pcall(function() while true do end end) end")]
    [InlineData("coroutine.wrap(function() while true do end end)()")]
    public void A_script_without_an_end_is_stopped(string loop)
    {
        using var game = new Game();
        Scripts.Start("");
        // The limit can be changed only once the runtime exists, hence the empty start before. It
        // is put back because later tests share the runtime.
        var usual = LuaRuntime.luaenv!.SecondsAllowed;
        LuaRuntime.luaenv.SecondsAllowed = 0.3;
        Scripts.Start(loop);
        LuaRuntime.luaenv.SecondsAllowed = usual;
        Assert.Contains(game.Errors, static error => error.Contains("stopped after 0.3 seconds"));
        // A million rounds within the usual limit show that the runtime still works after being
        // stopped: 1000000 * 1000001 / 2.
        Assert.Equal(500000500000L, Scripts.Eval("(function() local sum = 0 for i = 1, 1000000 do sum = sum + i end return sum end)()"));
    }

    [Fact]
    public void Only_recorded_files_run_and_bytes_come_before_lua()
    {
        using var game = new Game();
        Scripts.Start();
        Scripts.Install("test/both.bytes", "return 'bytes'");
        Scripts.Install("test/both.lua", "return 'lua'");
        Assert.Equal("bytes", Scripts.Eval("require 'test.both'"));

        Scripts.Install("test/damaged.bytes", "return 'bytes'");
        // Overwrites the file but not its recorded digest, so the two no longer match and the
        // search goes on to the .lua file.
        Files.Write("LuaScripts/test/damaged.bytes", "return 'other bytes'");
        Scripts.Install("test/damaged.lua", "return 'lua'");
        Assert.Equal("lua", Scripts.Eval("require 'test.damaged'"));

        Scripts.Install("test/stranger.lua", "return 'stranger'", isRecorded: false);
        Assert.Equal(true, Scripts.Eval("require 'test.stranger'")); // an empty chunk
    }

    [Fact]
    public void Scripts_of_an_earlier_run_stay_silent_when_the_update_server_was_only_found()
    {
        using var game = new Game();
        Scripts.Start();
        Scripts.Install("test/earlier.lua", "return 'earlier'");
        ClientUpdate.TakesScripts = false;
        var found = Scripts.Eval("require 'test.earlier'");
        // Set back before the assertion, so that a failure there does not leave scripts switched
        // off for other tests.
        ClientUpdate.TakesScripts = true;
        Assert.Equal(true, found); // an empty chunk
    }

    [Fact]
    public void The_program_brings_scripts_of_its_own()
    {
        using var game = new Game(ContentBuilder.Content.Folder);
        Scripts.Start();
        Files.Delete("LuaScripts/LuaMain.lua");
        // Start has written and loaded its own LuaMain. With that file deleted and the loaded
        // entry cleared, require has to find the one in the content folder.
        Scripts.Run("package.loaded.LuaMain = nil; require 'LuaMain'");
        Assert.Empty(game.Errors);
        Assert.Equal("@LuaScripts/LuaMain", Scripts.Eval("debug.getinfo(package.searchers[2]('LuaMain'), 'S').source"));
    }
}
