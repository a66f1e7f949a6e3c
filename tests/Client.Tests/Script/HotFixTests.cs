/*
 * Checks that C# methods can be replaced by Lua functions while the program runs, and get their
 * own code back. The replacements need places woven into the assemblies, so StartGame skips a test
 * in a build without them. Replace installs a function and returns a Restored, whose disposal
 * takes it out again; the using around it matters because a replacement belongs to the type and
 * would reach later tests. Small classes here supply the awkward cases: overloads, references,
 * overrides, constructors and generics.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using com.game;
using com.game.module.Hotfix;
using com.game.Public.core;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Tests.Framework;
using Proto;

namespace Lanternvale.Tests.Script;

public class HotFixTests
{
    private sealed class Shop : BaseView<Shop>
    {
        public string Sign = "";
        public override ViewLayer layerType => ViewLayer.BaseLayer;
        public void Refresh() => Sign = Price(3);
        private string Price(int count) => $"{count * 10} gold";
    }

    private class Lamp
    {
        public int Oil;
        public string Made = "";
        /// <summary>
        /// The early return gives the constructor two ways out, and an extension has to run after
        /// either of them.
        /// </summary>
        public Lamp(int oil)
        {
            if (oil < 0) return;
            Oil = oil;
        }

        public virtual string Light() => $"lit with {Oil}";
        public int Fill(int amount) => Oil += amount;
        public string Fill(string kind) => kind;
        /// <summary>
        /// Has one parameter of each reference kind. A script passes part and spill but not rest,
        /// and receives the result followed by the new part and rest.
        /// </summary>
        public bool Share(ref int part, out ulong rest, in int spill)
        {
            part /= 2;
            rest = ulong.MaxValue - (ulong)spill;
            return true;
        }

        public static ulong Number(ulong id) => id + 1;
        public ViewLayer Place { get; init; } = ViewLayer.LowLayer;
        public T[] Pair<T>(T one) => [one, one];
    }

    private sealed class StreetLamp(int oil) : Lamp(oil)
    {
        public override string Light() => base.Light() + " in the street";
    }

    private sealed class Chest<T>(T first)
    {
        public T Top() => first;
    }

    private static Game StartGame()
    {
        Assert.SkipUnless(HotFix.IsWoven, "this build has no places for replacements; ./test.sh makes them");
        var game = new Game();
        Scripts.Start();
        return game;
    }

    [Fact]
    public void An_open_panel_is_mended_and_gets_its_own_method_back()
    {
        using var game = StartGame();
        var shop = Singleton<Shop>.Instance;
        var root = new SceneObject("shop", ViewTree.go);
        root.Add<Panel>();
        shop.gameObject = root;
        shop.OpenView();

        // "own" is declared before it is assigned so that the function can see it. Price(3) calls
        // the C# version with 2, which gives "20 gold". The panel is already open, so its existing
        // instance must pick up the change.
        Scripts.Run("local own; own = hotfix.replace(..., 'Price', function(self, count) return 'only ' .. own(self, count - 1) end)", typeof(Shop));
        shop.Refresh();
        Assert.Equal("only 20 gold", shop.Sign);

        Scripts.Run("hotfix.restore(..., 'Price')", typeof(Shop));
        shop.Refresh();
        Assert.Equal("30 gold", shop.Sign);
        shop.CloseView();
        shop.Clear();
    }

    /// <summary>
    /// Both overloads are called in each case, so the one not named shows that it kept its C# code.
    /// With Fill(int) replaced, 4 gives 8 and Oil is set to 7; otherwise Oil becomes 1 + 4 = 5.
    /// </summary>
    [Theory]
    [InlineData("Fill(int)", "function(self, n) self.Oil = 7 return n * 2 end", "8 whale 7")]
    [InlineData("Fill(string)", "function(self, kind) return kind .. '!' end", "5 whale! 5")]
    public void The_overload_that_is_named_is_replaced(string method, string function, string expected)
    {
        using var game = StartGame();
        var lamp = new Lamp(1);
        using var replaced = Replace(typeof(Lamp), method, function);
        var (number, text) = (lamp.Fill(4), lamp.Fill("whale"));
        Assert.Equal(expected, $"{number} {text} {lamp.Oil}");
    }

    [Fact]
    public void References_come_back_and_ids_keep_all_their_bits()
    {
        using var game = StartGame();
        var (part, spill) = (10, 3);
        // The function returns the result first, then the ref and out values in order: 10 + 3 =
        // 13, and -2, whose bits as a ulong are MaxValue - 1.
        using (Replace(typeof(Lamp), "Share", "function(self, part, spill) return false, part + spill, -2 end"))
        {
            Assert.False(new Lamp(1).Share(ref part, out var rest, spill));
            Assert.Equal((13, ulong.MaxValue - 1), (part, rest));
        }
        // Runs after the replacement is gone, so the C# code answers: 13 / 2 is 6, and MaxValue -
        // 3 shows in Lua as -4.
        Assert.Equal("true 6 -4", Scripts.Eval("table.concat({ tostring((a:Share(13, 3))), select(2, a:Share(13, 3)) }, ' ')", new Lamp(1)));

        // A static method gets no self, so the id is the function's first argument.
        using (Replace(typeof(Lamp), "Number", "function(id) return id + 2 end"))
            Assert.Equal(0xF000_0000_0000_0003, Lamp.Number(0xF000_0000_0000_0001));
    }

    [Fact]
    public void The_base_version_can_be_replaced_and_called_past_its_override()
    {
        using var game = StartGame();
        var lamp = new StreetLamp(2);
        // The C# version is called without virtual dispatch. Otherwise a StreetLamp would answer
        // with its override, and in the next step own(self) would lead back through the override
        // into the replacement without end.
        Assert.Equal("lit with 2", Scripts.Eval("hotfix.original(a, 'Light')(b)", typeof(Lamp), lamp));
        using (Replace(typeof(Lamp), "Light", "function(self) return own(self) .. '?' end"))
            Assert.Equal("lit with 2? in the street", lamp.Light());
        using (Replace(typeof(StreetLamp), "Light", "function(self) return 'dark' end"))
            Assert.Equal("dark", ((Lamp)lamp).Light());
    }

    [Fact]
    public void A_constructor_is_extended()
    {
        using var game = StartGame();
        // A replacement for "new" runs after the constructor's own body, as Oil is already set
        // when it is read. For -1 the body returned early, so Oil is still 0 while the argument is
        // passed on unchanged.
        using var replaced = Replace(typeof(Lamp), "new", "function(self, oil) self.Made = 'with ' .. self.Oil .. ' of ' .. oil end");
        Assert.Equal(("with 5 of 5", "with 0 of -1"), (new Lamp(5).Made, new Lamp(-1).Made));
    }

    [Fact]
    public void Properties_and_generic_methods_and_classes_have_places_too()
    {
        using var game = StartGame();
        // Results are converted to the declared type: a number becomes the enum value, and the
        // table below becomes an array of the generic type.
        using (Replace(typeof(Lamp), "get_Place", "function() return 4 end")) Assert.Equal(ViewLayer.TopLayer, new Lamp(1).Place);
        using (Replace(typeof(Lamp), "Pair", "function(self, one) return { one, one + 1 } end")) Assert.Equal([4, 5], new Lamp(1).Pair(4));
        // Replacing the method on the open class covers its constructed forms, here one over a
        // value type and one over a reference type.
        using (Replace(typeof(Chest<>), "Top", "function(self) return own(self) end"))
            Assert.Equal((7, "seven"), (new Chest<int>(7).Top(), new Chest<string>("seven").Top()));
    }

    /// <summary>
    /// "Fill" alone is ambiguous and "Light(int)" has the wrong parameters; in both cases the
    /// message must list what could have been meant.
    /// </summary>
    [Theory]
    [InlineData("Fill", "int")]
    [InlineData("Blow", "no method 'Blow'")]
    [InlineData("Light(int)", "Light()")]
    public void A_name_that_fits_no_single_method_is_refused_with_the_choice(string method, string told)
    {
        using var game = StartGame();
        var error = Assert.Throws<LuaError>(() => Replace(typeof(Lamp), method, "print"));
        Assert.Contains(told, error.Message);
    }

    [Fact]
    public void The_runtime_accepts_every_woven_method()
    {
        Assert.SkipUnless(HotFix.IsWoven, "this build has no places for replacements; ./test.sh makes them");
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (var type in new[] { typeof(AppNet), typeof(BaseProto) }.SelectMany(one => one.Assembly.GetTypes()).Where(type => !type.ContainsGenericParameters))
        foreach (var method in type.GetMethods(own).Concat<MethodBase>(type.GetConstructors(own)))
            if (method.GetMethodBody() != null && !method.ContainsGenericParameters) RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }

    private static Restored Replace(Type type, string method, string function)
    {
        // The function text is placed in the same chunk as "own", so any replacement can call the
        // C# version by that name.
        Scripts.Run($"local type, method = ...; local own; own = hotfix.replace(type, method, {function})", type, method);
        return new(type, method);
    }

    private sealed record Restored(Type Type, string Method) : IDisposable
    {
        public void Dispose() => Scripts.Run("hotfix.restore(...)", Type, Method);
    }
}
