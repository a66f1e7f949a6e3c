using com.game.manager;
using com.game.Public.core;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;
using Lanternvale.Tests.Framework;

namespace Lanternvale.Tests.Ui;

/// <summary>The running client with its real templates, and a person in front of it.</summary>
internal static class Screen
{
    public static Game Open()
    {
        var game = new Game(ContentBuilder.Content.Folder);
        AssetManager.Instance.StartQueue();
        Moments.Run(Moment.BaseLoaded);
        game.Pass(0.2f);
        return game;
    }

    extension(Game game)
    {
        /// <summary>Lets game time pass, frame by frame.</summary>
        public void Pass(float seconds)
        {
            for (var end = Clock.Time + seconds - 0.001; Clock.Time < end;) App.Step();
        }

        /// <summary>Presses and lets go at the middle of a widget, as a finger would.</summary>
        public void Tap(Component widget)
        {
            var at = Camera.ForLayer(widget.Object.Layer)!.WorldToScreen(widget.Transform.Position);
            game.Platform.Input.Pointer = new(at.X, at.Y);
            game.Platform.Input.PointerHeld = true;
            App.Step();
            game.Platform.Input.PointerHeld = false;
            App.Step();
        }
    }
}
