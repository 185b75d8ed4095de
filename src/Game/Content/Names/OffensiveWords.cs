namespace Brackenride;

/// <summary>What has no place in a name that others see.</summary>
static class OffensiveWords
{
    /// <summary>
    /// Regular expressions, separated by commas. Of two that begin at the same letter, the one that stands first is taken. Small letters are
    /// moved by thirteen places (<c>tr a-z n-za-m</c> turns them both ways), so that nobody has to read them by accident.
    /// </summary>
    public const string List = """
        zbgureshpx,zbgunshpx,shpx,sipx,cuhpx,sphx,s_px,s\*px,fuvgurnq,fuvg(?![nrb]|fh),fu1g,fu!g,ohyyfuvg,nffubyr,n55ubyr,nefrubyr,nffu0yr,qhzonff,
        wnpxnff,nffjvcr,nffung,onfgneq,o@fgneq,ovgpu,o1gpu,o!gpu,ovngpu,(?<!f)phag,p\*ag,pbpxfhpx,pbpxurnq,p0pxfhpx,qvpxurnq,q1pxurnq,qvpxsnpr,fhpxzl,
        qvyqb,q1yqb,chffl,ch55l,cravf(?!g),cra1f,intvan,int1an,obbof,o00of,gvggvrf,gvggvr,g1ggvrf,avccyr,cbea,c0ea,ce0a,uragnv,f3k,juber,ju0er,fyhg,
        fy\*g,cebfgvghg,oybjwbo,oy0jwbo,unaqwbo,evzwbo,wrexbss,wnpxbss,j\*ax,znfgheong,betnfz,rwnphyng,phzfubg,wvmm,ohggubyr,ohggcyht,erpghz,fpebghz,
        grfgvpy,pyvgbevf,gj4g,obyybpx,cevpx(?!y),jnaxre,qbhpur,fphzont,ergneq,e3gneq,fcnfgvp,snttbg,sntt0g,snttvg,stg,genaal,(?<!f)avttre,a1ttre,
        avtt3e,avttn(?!e),a1ttn,avddn,puvax(?!n),tbbx,jrgonpx,enturnq,gbjryurnq,tlcb,uvgyre,u1gyre,anmv(?![nze]),anm1,ff88,urvyu,fjnfgvxn,xxx,
        juvgrcbjre,tnfpunzore,nydnrqn,greebevfg,c3qb,crqbcuvy,puvyqybi,zbyrfg,vaprfg,orfgvny,mbbcuvy,arpebcuvy,xvyylbhefrys,xlfabj,fhvpvq,trabpvq,
        pbpnvar,urebva(?!r),penpxurnq,zrguurnq,nefpuybpu,fpurvffr,fpurvff,svpxra,sbgmr,uherafbua,jvpufre,fpuynzcr,fpujhpugry,zvfftroheg,zreqr(?!x),
        chgnva,fnybcr,pbaaneq,ongneq,pbhvyyr,zvreqn,pnoeba,craqrwb,tvyvcbyynf,znevpba,puvatn,phyreb,pnmmb,fgebamb,inssnaphyb,chggnan,zvapuvn,
        zreqn(?!a),pnenyub,ohprgn,pnoenb,xhejn,xhein,puhw(?!b),cvmqn,wronp,cvreqby,plxn,oylng,oylnq,cvqbe,crexryr,ivggh,fnngnan,xhfvcnn,xlecn,zhyxxh,
        uryirgr,svggn,xahyyn,xnaxre,xybbgmnx,zbatbby,bebfch,nzpvx,fvxgve,lnenx,znqnepubq,ourapubq,puhgvln,tnnaq,chgnatvan,gnatvan,xbagby(?!n),zrzrx,
        atragbg,onatfng,wnaphx,frkl,nany frk,s\Wh\Wp\Wx,shxlbh,shkx,cuhx,sixx,5uvg,5u1g,fu\*g,fulgr,n\$\$ubyr,@ffubyr,nffu\*yr,nmmubyr,nffyvpx,
        nffxvff,(?<!py)nffpybja,nffsnpr,nffzhapu,sngnff,yneqnff,nefrjvcr,nefryvpx,o\*gpu,orbgpu,ovbgpu,ov7pu,piag,phaavyvathf,p0px,pbpxsnpr,pbpxfzbx,
        pbpxoybpx,qvpxjnq,qvpxjrrq,qvpxyvpx,qvpxfhpx,ovtqvpx,q!px,cbbagnat,chanav,c\*ffl,c3avf,cra!f,i4tvan,o0bo,gvgshpx,ovtgvgf,u3agnv,ohxxnxr,
        pernzcvr,tnatonat,qrrcguebng,sryyngvb,snprfvg,svatreonat,sbbgwbo,gvgwbo,obbowbo,ohggfrk,ohggshpx,ohgg cyht,na4y,nanyfrk,tnatencr,qngrencr,
        (?<!f)ubront,fxnax,5yhg,f1hg,ju\*er,jube3,z1ys,frkfynir,f\*k,hcfxveg,jrg qernz,j4ax,znfgreong,wrex bss,wnpx bss,pvepyrwrex,wvmz,phzfyhg,
        phzqhzc,phzthmmy,phzohpxrg,dhrrs,cbbcubyr,ohttrebss,oryyraq,xabournq,c1ff,cvffbss,cvffurnq,cvffsync,yvogneq,fc4fgvp,fcnmm,avtt4,a!ttre,avtyrg,
        fnaqavtt,s4ttbg,s@ttbg,cunttbg,sntobl,sntybeq,ge4aal,furznyr,cbepuzbax,whatyrohaa,mvccreurnq,puvatpubat,puvat pubat,fynagrlr,x1xr,xlxr,wrjobl,
        a4mv,fvrturvy,fvrt urvy,u3vy,shuere,shruere,xhxyhkxyna,xh xyhk,juvgrcevqr,juvgrfhcerz,ny-dnrqn,ny dnrqn,bfnznova,ovaynqra,gnyvona,fpubbyfubbg,
        xvyy lbhefrys,xvyyhefrys,unatlbhefrys,p0pnvar,penpxjuber,cnrqbsvy,ybyvpba,wnvyonvg,puvyqcbea,xvqqlcbea,xvqqlsvq,nefputrfvpug,nefpuxevrpu,
        nefputrvtr,yrpxzvpu,yrpx zvpu,qerpxfnh,zvfgfghrpx,uheraxvaq,irecvffqvpu,svyfqrchgr,svyf qr chgr,avdhrgnzrer,fnybcneq,gebhqhphy,gebh qh phy,
        cbhssvnffr,oenayrhe,pbaanffr,obhtabhy,uvwbqrchgn,uvwb qr chgn,chgnznqer,pbapunghznqer,puhcnzryn,znznuhrib,znycnevq,svyubqnchgn,svyub qn chgn,
        sbqnfr,sbqn-fr,neebzonqb,chaurgn,chgnevn,kbkbgn,pbtyvba,svtyvbqvchggnan,sebpvb,evppuvbar,cbepbqvb,cbepb qvb,cbepnznqbaan,fhppuvnpnm,xhgjvws,
        ubrerawbat,tbqireqbz,grevatyvwre,ubehatr,ehaxxnev,arrxrev,fxhejlfla,fcvreqny,fhxvafla,qmvjxn,lronal,lbonal,mnyhcn,anuhl,tbiab,qbyobro,fuylhun,
        nzvanxbl,nzvan xbl,tbgirera,crmrirax,xnucr,bebfoh,oubfqv,unenzmnq,orurapubq,znqrepubq,(?<!a)nawvat,onwvatna,wrzohg,chgnat van,gnenagnqb,cnxlh,
        funezhg,xhfbznx,xbf bznx,pnbavzn,jnatonqna,ffvony,onmqzrt,cvpfn,snfm,shgrzv,mxheira,wrobgr,wrorz,xhenp,p\Wh\Wa\Wg,f\Wu\Wv\Wg,o\Wv\Wg\Wp\Wu,
        wvunqv,jnaxvat,raphyre,raphyr,crqborne,cnrqbcu,arhxra,xvxrf,chgbf
        """;
}
