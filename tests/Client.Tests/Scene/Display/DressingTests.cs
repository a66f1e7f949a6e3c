using com.game.manager;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Scene.Display;

public sealed class DressingTests : IDisposable
{
    private readonly Scenery _scenery = new();

    public void Dispose() => _scenery.Dispose();

    [Fact]
    public void A_player_is_dressed_part_by_part_and_rides()
    {
        var vo = Scenery.Player();
        vo.WingId = 50009;
        vo.MaskId = 4001;
        vo.MountGrade = 1;
        vo.MountId = 70001;
        var player = Scenery.Enter(vo);
        Scenery.Until(() => player is { GoWing: not null, GoMask: not null, GoMount: not null, GoWeapon: not null }, "all parts have come");
        Scenery.Step(2);

        Assert.Equal(("wing_back", "mask_pos", "weapon_hand"), (player.GoWing!.Parent!.Name, player.GoMask!.Parent!.Name, player.GoWeapon!.Parent!.Name));
        Assert.False(player.GoWeapon.ActiveSelf);
        var saddle = player.GoMount!.Find(vo.mountBonePath)!.Transform.Position;
        Assert.True(saddle.Y > 0.2f && (player.GoCloth!.Transform.Position - saddle).Length() < 0.001f);

        player.ChangeMount(0, 0);
        Scenery.Step(2);
        Assert.Equal((null, true, 0f), (player.GoMount, player.GoWeapon.ActiveSelf, player.GoCloth.Transform.LocalPosition.Y));
    }

    /// <summary>The player changes its mind at once. What it wants is known and comes first; the other thing comes late.</summary>
    [Theory]
    [InlineData("body", 1001u, 0u)]
    [InlineData("weapon", 20001u, 20000u)]
    [InlineData("wing", 50009u, 0u)]
    [InlineData("mount", 70001u, 0u)]
    [InlineData("mask", 4001u, 0u)]
    public void What_was_wanted_earlier_and_comes_late_is_let_go(string part, uint late, uint wanted)
    {
        var player = Scenery.Enter(Scenery.Player());
        Scenery.Until(() => player.GoWeapon != null, "the weapon has come");
        Change(late); // what is kept for the next one is there from now on
        Scenery.Step(80);
        Change(wanted);
        Scenery.Step(80);
        var (before, objects) = (Look(), Scenery.Objects);

        Change(late);
        Change(wanted);
        Scenery.Step(80);
        Assert.Equal(before, Look());
        Assert.Equal(objects, Scenery.Objects);

        Change(late);
        Scenery.Step(80);
        Assert.NotEqual(before, Look());

        void Change(uint id)
        {
            switch (part)
            {
                case "wing": player.ChangeWing(id, 0); break;
                case "weapon": player.ChangeWeapon(id, 0); break;
                case "mount": player.ChangeMount(id, 1); break;
                case "mask": player.ChangeMask(id); break;
                default: player.ChangeFashion(id, 0); break;
            }
        }

        string? Look()
        {
            var shown = part switch
            {
                "wing" => player.GoWing, "weapon" => player.GoWeapon, "mount" => player.GoMount, "mask" => player.GoMask, _ => player.GoCloth,
            };
            return shown?.Children.Append(shown).Select(static at => at.Get<MeshRenderer>()?.Mesh?.Name).First(static name => name != null);
        }
    }

    [Fact]
    public void A_body_that_is_used_again_is_not_seen_before_its_texture_has_come()
    {
        var player = Scenery.Enter(Scenery.Player());
        var (body, model) = (player.GoCloth!, player.Vo!.ClothUrl!);
        player.Dispose();
        SceneObject? given = null;
        BatchLoader.LoadUnit(model, "Model/Role/100011/FBX/Materials/10001101.assetbundle", loaded => given = loaded);
        Assert.Equal((null, false), (given, body.ActiveInWorld));
        Scenery.Until(() => given != null, "the texture has come");
        Assert.True(body == given && body.ActiveInWorld);
        body.Destroy();
    }

    /// <summary>Another shape and back, a new suit, a new body where one stands: there is always one of each part that moves the player.</summary>
    [Fact]
    public void However_often_a_body_changes_one_set_of_parts_moves_it()
    {
        var vo = Scenery.Player();
        var player = Scenery.Enter(vo);
        var (parts, listeners) = (Parts(), vo.DataUpdatedHandler.Now.Length);
        Action[] changes =
        [
            () => player.ChangeFashion(1001, 0),
            player.ReLoad,
            () => { player.ReLoad(); player.ReLoad(); },
            () => { DisplayCreater.SetPetChangeVo(vo, 201); player.ChangeBody(vo, true, 1, 3); },
            () => { DisplayCreater.SetMeVoNoChange(vo, null); player.ChangeBody(vo, false, 1, 1); },
        ];
        foreach (var change in changes)
        {
            change();
            Scenery.Step(80);
            Assert.Equal((parts, listeners, true), (Parts(), vo.DataUpdatedHandler.Now.Length, player.GoCloth is { ActiveInWorld: true }));
            Assert.Same(player.Controller, vo.Controller);
        }
        Assert.Equal(100u, vo.CurHp);

        string Parts() => string.Join(' ', player.GoBase.Components.Select(static part => part.GetType().Name).Order());
    }

    [Fact]
    public void Who_leaves_while_being_built_is_not_built_on()
    {
        var heard = 0;
        for (var frames = 1; frames < 24; frames++)
        {
            var vo = Scenery.Player();
            vo.ModelLoadCallBack = _ => heard++;
            var player = DisplayCreater.CreatePlayer(vo)!;
            Scenery.Step(frames);
            var wasComplete = player.isCreatedModeSucced;
            player.Dispose();
            Scenery.Step(30);
            Assert.Equal((wasComplete, false, null), (player.isCreatedModeSucced, player.GoBase.Exists, player.GoCloth));
        }
        Assert.InRange(heard, 1, 22);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(0.001f, true)]
    public void Nobody_comes_to_the_very_spot_where_another_one_stands(float aside, bool stays)
    {
        Scenery.Enter(Scenery.Player());
        var second = Scenery.Player(3);
        second.X = 2 + aside;
        Scenery.Enter(second);
        Assert.Equal(stays, second.X == 2 + aside);
        Assert.InRange(second.X, 0, 5);
    }

    [Fact]
    public void A_hundred_players_come_and_go_and_nothing_stays()
    {
        Round();
        var (objects, parked) = (Scenery.Objects, Scenery.Parked);
        Round();
        Assert.Equal((objects, parked, 0), (Scenery.Objects, Scenery.Parked, AppMap.Instance.playerList.Count));

        static void Round()
        {
            var crowd = new List<PlayerDisplay>();
            for (var i = 0; i < 100; i++)
            {
                var vo = Scenery.Player((ulong)i + 10, (byte)(i % 3 + 1));
                vo.WingId = 50009;
                vo.MaskId = i % 2 == 0 ? 4001u : 0;
                vo.MountGrade = 1;
                vo.MountId = i % 4 == 0 ? 1001u : 0;
                crowd.Add(DisplayCreater.CreatePlayer(vo)!);
            }
            Scenery.Until(() => crowd.TrueForAll(static player => player.isCreatedModeSucced), "the crowd has come");
            Scenery.Step(30);
            foreach (var player in crowd) player.Dispose();
            Scenery.Step(30);
        }
    }
}
