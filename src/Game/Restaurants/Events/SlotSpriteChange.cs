namespace Tobrellan.Game;

/// <summary>Three looks of food that follows another ingredient.</summary>
public partial class SlotSpriteChange : Component
{
    public Sprite? FirstStyleSprite;
    public Sprite? SecondStyleSprite;
    public Sprite? ThirdStyleSprite;
}
