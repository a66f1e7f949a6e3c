/*
 * Checks the bridge between Lua and C#: how scripts reach members of game objects, how errors
 * cross over, how delegates and vectors are handled, and how long shared objects are held. Most
 * tests open a Game, call Scripts.Start and then pass a Till or a Bell into a piece of script,
 * where Eval names it "a". The Lua runtime is shared by the tests, so a global such as "rings" is
 * set before it is used. Time passes only when a test moves it, through game.Pass or the clock.
 */
using System.Numerics;
using com.game.module.Hotfix;
using com.game.Public.core;
using Lanternvale.Engine;
using Lanternvale.Tests.Framework;
using Lanternvale.Tests.Ui;

namespace Lanternvale.Tests.Script;

public class BridgeTests
{
    private sealed class Till
    {
        /// <summary>
        /// The top bit is set, so the value does not fit a signed 64-bit integer. In Lua it appears
        /// as a negative number with the same bits, and it must become the same ulong again when
        /// handed to Owns.
        /// </summary>
        private ulong owner = 0xF000_0000_0000_0001;
        public DayOfWeek Day = DayOfWeek.Friday;
        public Dictionary<uint, string> Names = new() { [7] = "seven" };
        public List<int> Coins = [1, 2, 5];
        public Func<int, string> Stamp = number => $"no. {number}";
        /// <summary>
        /// The overloads make the bridge choose by value: 4 / 2 is the float 2.0 in Lua but has no
        /// fraction, so it fits int, while 2.5 goes to the float version. An argument left out
        /// takes its default.
        /// </summary>
        public string Pay(int amount, string coin = "copper") => $"{amount} {coin}";
        public string Pay(float amount) => "change";
        public string Kind<T>() => typeof(T).Name;
        public int Sum(params int[] coins) => coins.Sum();
        public void Burn() => throw new InvalidOperationException("the till burns");
        public bool Owns(ulong id) => id == owner;
        public static int Twice(int amount) => amount * 2;
    }

    /// <summary>
    /// Whole numbers come back as long, whatever their C# type. Lists keep their C# positions, so
    /// a.Coins[2] is 5 and with the length 3 makes 8. A missing key gives nil instead of an error,
    /// and a generic method takes its type as the first argument.
    /// </summary>
    [Theory]
    [InlineData("a.owner == 0xF000000000000001 and a:Owns(a.owner)", true)]
    [InlineData("a.Day == class 'System.DayOfWeek'.Friday", true)]
    [InlineData("class 'ViewType'.CityView ~= nil", true)] // an inner class elsewhere has this name too
    [InlineData("a.Names[7]", "seven")]
    [InlineData("a.Names[8]", null)]
    [InlineData("a.Coins[2] + #a.Coins", 8L)]
    [InlineData("a.Stamp(4)", "no. 4")]
    [InlineData("a:Pay(3)", "3 copper")]
    [InlineData("a:Pay(4 / 2, '中')", "2 中")]
    [InlineData("a:Pay(2.5)", "change")]
    [InlineData("a:Kind(class 'AppNet')", "AppNet")]
    [InlineData("a:Sum(1, 2, 3) + a:Sum()", 6L)]
    [InlineData("a:Twice(4)", 8L)] // class-wide, and called on the object all the same
    [InlineData("a:Pay(a.Day)", "5 copper")]
    [InlineData("class 'BaseLuaControl'.Existing", null)]
    [InlineData("(function() local sum = 0 for coin in each(a.Coins) do sum = sum + coin end return sum end)()", 8L)]
    [InlineData("(function() a.Stamp = function(n) return n .. '.' end return a.Stamp(1) end)()", "1.")]
    [InlineData("(function() a.Coins = { 4, 4 } return a:Sum(a.Coins[0], a.Coins[1]) end)()", 8L)]
    [InlineData("(function() a.Day = 3 return tostring(a.Day) end)()", "Wednesday")]
    [InlineData("coroutine.wrap(function() return a:Pay(1) end)()", "1 copper")]
    public void Scripts_use_the_game_s_objects_as_they_are(string script, object? expected)
    {
        using var game = new Game();
        Scripts.Start();
        Assert.Equal(expected, Scripts.Eval(script, new Till()));
    }

    [Theory]
    [InlineData("a.Pries", "no member 'Pries'")]
    [InlineData("a:Pay({})", "Pay does not take")]
    [InlineData("a:Burn()", "the till burns")]
    [InlineData("class 'Tll'", "no class 'Tll'")]
    [InlineData("error('plain')", "plain")]
    public void Errors_say_what_was_wrong_and_can_be_caught(string script, string told)
    {
        using var game = new Game();
        Scripts.Start();
        Assert.Contains(told, Assert.Throws<LuaError>(() => Scripts.Eval(script, new Till())).Message);
        // The parentheses around pcall cut its results to the first, the success flag; the message
        // after it is checked by the line above.
        Assert.Equal(false, Scripts.Eval($"(pcall(function() return {script} end))", new Till()));
    }

    [Fact]
    public void A_script_s_listener_is_held_once_and_can_be_removed()
    {
        using var game = new Game();
        Scripts.Start();
        var mode = new Bell();
        // Adding the same function twice must yield the same delegate, or one update would ring
        // twice. The removal below comes from another chunk and has to find that delegate again,
        // which is why on_ring is global.
        Scripts.Run("rings = 0; function on_ring() rings = rings + 1 end; local bell = ...; bell:AddListener(on_ring); bell:AddListener(on_ring)", mode);
        mode.DataUpdate(1);
        Assert.Equal(1L, Scripts.Eval("rings"));
        Scripts.Run("(...):RemoveListener(on_ring)", mode);
        mode.DataUpdate(1);
        Assert.Equal(1L, Scripts.Eval("rings"));
    }

    private sealed class Bell : BaseMode<Bell>;

    [Fact]
    public void Vectors_and_matrices_are_calculated_with()
    {
        var v = new Vector3(1, 2, 3);
        var turn = Matrix4x4.CreateRotationZ(1);
        var move = Matrix4x4.CreateScale(2, 3, 4);
        Assert.Equal(v * 2, LuaRuntime.Command(v, 2L, "*"));
        Assert.Null(LuaRuntime.Command(v, 2L, "%"));
        Assert.Null(LuaRuntime.Command(null, v, "+"));
        // A product of matrices applies its right side first: "both" moves the vector and then
        // turns it, just as the two separate steps do. System.Numerics itself multiplies the other
        // way round, so the operands cannot simply be passed on in order.
        var both = (Matrix4x4)LuaRuntime.Command(turn, move, "*")!;
        var after = (Vector4)LuaRuntime.Command(move, v, "*")!;
        Assert.Equal(LuaRuntime.Command(turn, new Vector3(after.X, after.Y, after.Z), "*"), LuaRuntime.Command(both, v, "*"));
    }

    [Fact]
    public void A_script_waits_and_goes_on()
    {
        using var game = new Game();
        Scripts.Start();
        Scripts.Run("class 'LuaRuntime'.InitCoroutine():YieldAndCallback(class 'Wait'.Seconds(0.1), function() rested = true end)");
        Assert.Null(Scripts.Eval("rested"));
        game.Pass(0.3f);
        Assert.Equal(true, Scripts.Eval("rested"));
    }

    [Fact]
    public void What_neither_side_uses_is_forgotten_once_more_than_59_seconds_have_passed()
    {
        using var game = new Game();
        Scripts.Start();
        // Lets any earlier sharing run out first, so that the 59 seconds are counted from Share
        // alone.
        PassTime(1000);
        var forgotten = Share();
        PassTime(59);
        Assert.True(forgotten.IsAlive);
        // Now 59.5 seconds have passed since the till was used, so the bridge lets go and the
        // collection in PassTime can take it.
        PassTime(0.5f);
        Assert.False(forgotten.IsAlive);

        static void PassTime(float seconds)
        {
            Clock.Advance(seconds);
            LuaRuntime.Tick();
            GC.Collect();
        }

        // A method of its own, so that no local variable in the test keeps the till alive; only
        // the weak reference leaves it.
        static WeakReference Share()
        {
            var till = new Till();
            Scripts.Eval("a.Day", till);
            return new(till);
        }
    }
}
